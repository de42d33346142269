/** What happened at a hit, as bits of its `Damage` record. */
export enum DamageState {
  HIT = 1,
  DODGE = 2,
  BLOCK = 4,
  CRITICAL = 8,
  KNOCKBACK = 16,
  ARMOR_BREAK = 32,
  /** The hit also lowers the maximum HP. */
  DE_HP_MAX = 64,
}
