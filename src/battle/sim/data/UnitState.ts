/**
 * Conditions of a unit as bits. Reports and battles stored by servers carry these numbers.
 * The members without a remark are set by the buff of the same name.
 */
export enum UnitState {
  NORMAL = 0,
  /** HP fell to 0. */
  DEATH = 2,
  /** Only normal skills. */
  SILENCE = 4,
  /** Cannot act; a running cast ends. */
  STUN = 8,
  /** Control buffs are refused. */
  IMMUNE_CONTROL = 16,
  /** Stands still and casts only what reaches from there. */
  IMMOBILIZE = 32,
  CHAOS = 64,
  /** Hits do not interrupt its skills. */
  IMMUNE_BREAK = 128,
  /** Takes no damage: companions, pets, the hero of the idle battle. */
  IMMOBI_DAMAGE = 256,
  /** Casts from where it stands: bosses, companions, pets. */
  BIG_BOSS = 512,
  /** No selector picks it: companions, pets. */
  UN_SELECT = 1024,
  /** Gains no MP. */
  BAN_MP = 2048,
  PETRIFY = 4096,
  DETER = 8192,
  /** Does not dodge bodily. */
  BAN_QING_GONG = 16384,
  /** Skills cost no MP. */
  BAN_MP_CONSUME = 32768,
  /** Gains no HP. */
  BAN_HEAL = 65536,
  /** The next cast ends after its sing record. */
  PIERCE_SKILL = 131072,
  IMMUNO_DEBUFF = 262144,
  /** Its base, extra and element damage are 0. */
  WEAK = 524288,
  /** Cannot be revived. The number shares a bit with `WEAK`: stored battles carry it so. */
  POISON = 524289,
}
