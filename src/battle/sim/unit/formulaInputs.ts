import { FormulaLO } from '#tables/attribute/FormulaLO';
import { simLog } from '../core/simLog';

/**
 * The inputs of each formula by name: `D_` is for the target, `A_` for the owner, and `EFFECT$` is the result of
 * another formula. These records are reused for each call of any unit, so that hits create no objects.
 */

export type Inputs = Record<string, number>;

/** This record and the next one also get all other inputs named in their formulas. */
export const SKILL_DAMAGE_Data: Inputs = {};
export const DEFAULT_EFFECT_Data: Inputs = {};

export const DAMAGE_BOOST_Data = {
  DAMAGE_BOOST: 0,
  SPELL_DAMAGE: 0,
  PHYS_DAMAGE: 0,
  ARENA_BOOST: 0,
  PVE_BOOST: 0,
  D_DAMAGE_REDUCE: 0,
  D_PHYS_RESIST: 0,
  D_MAGIC_RESIST: 0,
  PVE_REDUCE: 0,
  ARENA_REDUCE: 0,
};
export const CLIQUE_DAMAGE_Data = { BASE_DAMAGE: 0, CLIQUE: 0, D_UN_CLIQUE: 0 };
export const CRIT_DAMAGE_Data = { BASE_DAMAGE: 0, CRIT_DAMAGE: 0, D_CRITDMG_RESIST: 0 };
export const BLOCK_DAMAGE_Data = { BASE_DAMAGE: 0, D_BLOCK_VALUE: 0, ACC_VALUE: 0 };
export const SKILL_HEAL_Data = { ATTACK: 0, SKILL_EFFECT: 0, SKILL_EFFECT_2: 0, D_HEAL_BONUS: 0 };
export const THORNS_DAMAGE_Data = { BASE_DAMAGE: 0, D_THORNS_RESIST: 0, THORNS_DAMAGE: 0 };
export const EXTRA_DAMAGE_Data = { BASE_DAMAGE: 0, EXTRA_DAMAGE: 0, D_EXTRA_RESIST: 0 };
export const DOT_DAMAGE_Data = { ATTACK: 0, DOT_COEF: 0, DOT: 0, UN_DOT: 0 };
export const HIT_RECOVER_Data = { ATTACK: 0, LIFE_HIT: 0, HEAL_BONUS: 0, D_KNOCKBACK_RESIST: 0 };
export const CD_REDUCE_Data = { BASE_COOLDOWN: 0, CD_REDUCE: 0 };
export const ENERGY_REGEN_Data = { BASE_REGEN: 0, ENERGY_REGEN: 0 };
export const HIT_RATE_Data = { HIT_RATE: 0, D_DODGE: 0 };
export const CRITICAL_Data = { CRITICAL: 0, D_UN_CRITICA: 0, EFFECT$STIFLE: 0 };
export const BLOCK_RATE_Data = { D_BLOCK_RATE: 0, ACCURACY: 0 };
export const EXTRA_CHANCE_Data = { EXTRA_CHANCE: 0 };
export const SKILL_EFFECT_HIT_Data = { SKILL_EFFECT_HIT: 0, A_EFFECT_HIT: 0, D_UN_EFFECT_HIT: 0, EFFECT$STIFLE: 0 };
export const STIFLE_Data = { A_FIGHT: 0, D_FIGHT: 0 };
export const MP_LINEAR_Data = { COST_MP: 0, STANDARD_MP: 0 };
export const DARTS_DAMAGE_Data = {
  ATTACK: 0,
  A: 0,
  B: 0,
  C: 0,
  ELEMENT_VAL: 0,
  A_ELEMENT_RESIST: 0,
  D_ELEMENT_RESIST: 0,
  A_EL_BOOST: 0,
  D_UN_EL_BOOST: 0,
};
export const PASSIVE_FORMUA_DAMAGE_Data = {
  ATTACK: 0,
  D_DEFEND: 0,
  HP: 0,
  HP_MAX: 0,
  HP_PER: 0,
  MP: 0,
  MP_MAX: 0,
  ANGER: 0,
  COEF: 0,
  DAMAGE: 0,
};

/** Returns 0 instead of NaN, which would otherwise spread through the whole battle. */
export function evaluate(key: string, inputs: Inputs): number {
  const value = FormulaLO.get(key)?.content?.calcVal(inputs);
  if (value === undefined) simLog.error('公式不存在:', key);
  else if (!Number.isNaN(value)) return value;
  else simLog.error('公式结果不是数字:', key);
  return 0;
}
