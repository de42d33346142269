import { type NameOf, names } from '../data/names';

/** The kinds of start-of-battle effects. */
export const SHInitEffectType = names(
  'ADD_ATTRS',
  'CAST_BUFF',
  'CHANGE_PSY',
  'CHANGE_MP',
  'CHANGE_CD',
  'CHANGE_CD_PER',
  'CHANGE_SELECT',
  'ADD_PASSIVE',
  'ADD_PASSIVE_AND_ATTRS',
  'GAP_MP_COST_REDUCE',
  'REPEAT_CAST_RANDOM_BUFF',
  'NEAR_ENEMY_ADD_PER_DAMAGE',
  'TRAUMA_ADD',
  'SHIELD_RECOVER_OR_MP_ADD',
  'DELAY_BUFF',
);
export type SHInitEffectType = NameOf<typeof SHInitEffectType>;
