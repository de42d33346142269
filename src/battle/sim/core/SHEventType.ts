import { type NameOf, names } from '../data/names';

/** The events of a battle. They are sent on the scene, unless a comment names the unit. */
export const SHEventType = names(
  /** (dead unit, killer, death reports) after a hit, (unit) after a direct change. */
  'DIE',
  /** No arguments. Sent when a dead unit has left the field. */
  'REMOVE_UNIT',
  /** (attribute component) */
  'ON_UNIT_EMPTYHP',
  /** Sent on the node itself. */
  'POSITION_CHANGE',
  /** (unit) */
  'PLAY_SKILL',
  /** Sent on the unit itself. */
  'PLAY_SKILL_END',
  'MOVE_START',
  'MOVE_END',
  /** (unit), sent on the unit itself. Its AI then acts at once. */
  'START',
  /** (unit, the unit that broke its last shield) */
  'SHIELD_DISAPPEAR',
  /** (unit, skill) */
  'SING',
  /** (dodging unit, the other unit) */
  'DODGE_BODY',
  /** (attacker, the unit whose thorns hurt it) */
  'THORNS_DAMAGE',
  /** (unit with the buff, caster, buff state) */
  'BUFF_END',
  /** (unit) */
  'ADD_SHIELD',
  /** (unit, amount absorbed in this hit so far as a negative number, uuid of the shield's buff) */
  'COST_SHIELD',
  /** (unit) */
  'REMOVE_SHIELD',
  /** (target, caster), sent when a buff was refused. */
  'IMMUNO_DEBUFF',
  /** (unit, MP spent) */
  'COST_MP',
  /** (unit with the buff, buff state) */
  'REMOVE_BUFF',
  /** (caster, target, context) */
  'ADD_INJURY',
  /** (attacker, target, context) */
  'EXTRA_DAMAGE',
);
export type SHEventType = NameOf<typeof SHEventType>;
