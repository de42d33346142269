/**
 * The states of a unit as bits. Reports and battles stored by servers contain these numbers. Members without a comment
 * are set by the buff of the same name.
 */
export enum UnitState {
  NORMAL = 0,
  /** HP fell to 0. */
  DEATH = 2,
  /** The unit can only use normal skills. */
  SILENCE = 4,
  /** The unit can't act, and its present cast ends. */
  STUN = 8,
  /** The unit refuses control buffs. */
  IMMUNE_CONTROL = 16,
  /** The unit can't move, and only casts skills that reach their target from there. */
  IMMOBILIZE = 32,
  CHAOS = 64,
  /** Hits don't interrupt the unit's skills. */
  IMMUNE_BREAK = 128,
  /** The unit takes no damage. Set for companions, pets and the hero of the idle battle. */
  IMMOBI_DAMAGE = 256,
  /** The unit casts without moving. Set for bosses, companions and pets. */
  BIG_BOSS = 512,
  /** Selectors don't find the unit. Set for companions and pets. */
  UN_SELECT = 1024,
  /** The unit gains no MP. */
  BAN_MP = 2048,
  PETRIFY = 4096,
  DETER = 8192,
  /** The unit can't leap aside to dodge. */
  BAN_QING_GONG = 16384,
  /** The unit's skills cost no MP. */
  BAN_MP_CONSUME = 32768,
  /** The unit gains no HP. */
  BAN_HEAL = 65536,
  /** The unit's next cast ends after its SING record. */
  PIERCE_SKILL = 131072,
  IMMUNO_DEBUFF = 262144,
  /** The unit's base, extra and element damage are 0. */
  WEAK = 524288,
  /** The unit can't be revived. The number shares a bit with `WEAK`, and stored battles contain it like this. */
  POISON = 524289,
}
