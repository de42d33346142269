import { values } from '#tables/core/TableWriter';
import { SuperPetValueConfigLO } from '#tables/superPet/SuperPetValueConfigLO';
import { Item } from './beasts';

export default values(SuperPetValueConfigLO, {
  CONDITION_ID: 'LEVEL_45',
  EXP_COST: `2_${Item.FOOD}_2`,
  HAND_BOO_EXP_COST: '0_1_30',
  INIT_VALUE: ['ATTACK', 'HP', 'DEFEND'],
  INTELLIGENCE_FORMULA: 'SUPER_PET:BASE_VALUE',
  SWALLOW_COST: `2_${Item.INCENSE}_1`,
});
