/**
 * Facts that one calculation notes about a unit for its later steps. Two of the numbers are also names of
 * effect attributes: "21" cancels block, "23" cancels dodge.
 */
export enum SHTempInfoKey {
  /** Damage to this unit skips its shields. */
  INGORE_SHIELD = 0,
  /** Target: it took a critical hit. Caster: its last critical roll. */
  BE_CRITICAL = 1,
  /** Target: minus the hit's base damage. */
  BASE_DAMAGE = 2,
  /** The unit dodged; in the facts of a cast: every later hit of the cast misses it. */
  DODGE = 3,
  /** Caster: it struck critically. */
  CRITICAL = 4,
  SECTION = 5,
  /** Caster: play time of the section whose target dodged. */
  CUR_TIME = 6,
  /** Caster: the last damage section is being applied. */
  LAST_SECTION = 7,
  DAMAGE = 8,
  WAVE = 9,
  /** Target: row of the harmful buff about to be added. */
  ADD_DEBUFF = 10,
  /** Caster: MP that the skill spent. */
  COST_MP = 11,
  /** Shield amount used up so far, negative. */
  COST_SHIELD = 12,
  COST_SHIELD_ID = 13,
  BLOCK = 14,
  EXTRA = 15,
  HIT_RECOVER = 16,
  /** Target: additional chance to splash. */
  SPLASH_DAMAGE_PRO = 17,
  /** Target: damage that the block took away. */
  BLOCK_DAMAGE = 18,
  /** The unit's last shield broke. */
  BREAK_SHIELD = 19,
  /** In the facts of a cast: the part of an effect that runs once a cast has run. */
  EXE = 20,
  IGNORE_BLOCK = 21,
  REMOVE_BUFF = 22,
  IGNORE_DODGE = 23,
  /** Target: buff states added in this calculation. */
  ADD_BUFF = 24,
  DODGE_BODY = 25,
  /** Target: element of the last element damage. */
  ELEMENT_DAMAGE_NAME = 26,
  /** Name of the attribute that rose last. */
  ATTR_ADD = 27,
  /** Caster: units that a splash hit. */
  SPLASH_DAMAGE_TARGETS = 28,
}
