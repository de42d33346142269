/**
 * The facts that a calculation notes about a unit for its later steps. Two of the numbers are also names of effect
 * attributes: "21" cancels block, and "23" cancels dodge.
 */
export enum SHTempInfoKey {
  /** Damage to this unit skips its shields. */
  INGORE_SHIELD = 0,
  /** For the target: it took a critical hit. For the caster: the result of its last critical roll. */
  BE_CRITICAL = 1,
  /** For the target: the hit's base damage as a negative number. */
  BASE_DAMAGE = 2,
  /** The unit dodged. If noted for the whole cast, all later hits of the cast miss the unit. */
  DODGE = 3,
  /** For the caster: its hit was critical. */
  CRITICAL = 4,
  SECTION = 5,
  /** For the caster: play time of the section whose target dodged. */
  CUR_TIME = 6,
  /** For the caster: the last damage section is being applied. */
  LAST_SECTION = 7,
  DAMAGE = 8,
  WAVE = 9,
  /** For the target: row of the harmful buff that is about to be added. */
  ADD_DEBUFF = 10,
  /** For the caster: MP spent on the skill. */
  COST_MP = 11,
  /** The amount that shields have absorbed so far, as a negative number. */
  COST_SHIELD = 12,
  COST_SHIELD_ID = 13,
  BLOCK = 14,
  EXTRA = 15,
  HIT_RECOVER = 16,
  /** For the target: additional chance of a splash. */
  SPLASH_DAMAGE_PRO = 17,
  /** For the target: the damage that was blocked. */
  BLOCK_DAMAGE = 18,
  /** The unit's last shield broke. */
  BREAK_SHIELD = 19,
  /** Among the facts of a cast: the part of an effect that runs only once a cast has run. */
  EXE = 20,
  IGNORE_BLOCK = 21,
  REMOVE_BUFF = 22,
  IGNORE_DODGE = 23,
  /** For the target: the buffs added in this calculation. */
  ADD_BUFF = 24,
  DODGE_BODY = 25,
  /** For the target: element of the last element damage. */
  ELEMENT_DAMAGE_NAME = 26,
  /** Name of the attribute that was last raised. */
  ATTR_ADD = 27,
  /** For the caster: the units that a splash hit. */
  SPLASH_DAMAGE_TARGETS = 28,
}
