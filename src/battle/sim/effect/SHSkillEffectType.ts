import { type NameOf, names } from '../data/names';

/** The kinds of skill effects. */
export const SHSkillEffectType = names(
  'DAMAGE',
  'DAMAGE_SPLASH',
  'CAST_BUFF',
  'HEAL',
  'ADD_ATTRS',
  'MAGIC_AND_PHYSICAL',
  'DARTS_DAMAGE',
  'CLEAR_USEFUL_BUFF',
  'DARTS_MUST_DAMAGE',
  'REAL_DAMAGE',
  'QI_SHANG_QUAN',
  'FORMULA_DAMAGE',
  'DAMAGE_TARGET_ATTACK',
  'WAN_JIAN',
  'XIANG_LONG',
  'RANDOM_CASTER_BUFF',
  'IGNORE_DEFEND',
  'MULTI_DAMAGE_AND_IMPROVE_BUFF_TAG',
  'CRITICAL_DAMAGE',
  'DAMAGE_AND_2_HP',
  'REAL_DAMAGE_NOT_IGNORE_SHIELD',
  'DELAY_BUFF_TAG_TIMES',
  'DETER',
  'DAMAGE_AND_HP_2_ATTACK',
  'SMALL_FISH',
  'DAMAGE_HP_PER_BUFF',
);
export type SHSkillEffectType = NameOf<typeof SHSkillEffectType>;
