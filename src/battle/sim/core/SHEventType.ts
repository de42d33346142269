import { type NameOf, names } from '../data/names';

/** What the parts of a battle tell each other; on the scene unless a remark names the unit. */
export const SHEventType = names(
  /** (dead unit, killer, death reports) after a hit, (unit) after a direct change. */
  'DIE',
  /** No arguments: a dead unit left the field. */
  'REMOVE_UNIT',
  /** (attribute component) */
  'ON_UNIT_EMPTYHP',
  /** On the node itself. */
  'POSITION_CHANGE',
  /** (unit) */
  'PLAY_SKILL',
  /** On the unit itself. */
  'PLAY_SKILL_END',
  'MOVE_START',
  'MOVE_END',
  /** (unit), on the unit itself: its AI takes a step at once. */
  'START',
  /** (unit, who broke its last shield) */
  'SHIELD_DISAPPEAR',
  /** (unit, skill) */
  'SING',
  /** (dodging unit, the other one) */
  'DODGE_BODY',
  /** (attacker, unit whose thorns struck) */
  'THORNS_DAMAGE',
  /** (carrier, caster, buff state) */
  'BUFF_END',
  /** (unit) */
  'ADD_SHIELD',
  /** (unit, absorbed so far in this hit as a negative number, uuid of the shield's buff) */
  'COST_SHIELD',
  /** (unit) */
  'REMOVE_SHIELD',
  /** (target, caster): a buff was refused. */
  'IMMUNO_DEBUFF',
  /** (unit, MP spent) */
  'COST_MP',
  /** (carrier, buff state) */
  'REMOVE_BUFF',
  /** (caster, target, context) */
  'ADD_INJURY',
  /** (attacker, target, context) */
  'EXTRA_DAMAGE',
);
export type SHEventType = NameOf<typeof SHEventType>;
