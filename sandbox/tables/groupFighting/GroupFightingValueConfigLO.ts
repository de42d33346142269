import { values } from '#tables/core/TableWriter';
import { GroupFightingValueConfigLO } from '#tables/groupFighting/GroupFightingValueConfigLO';

export default values(GroupFightingValueConfigLO, {
  ATTACK_FREE_TIMES: 5,
  ATTACK_TIMES: 10,
  COST_ITEMS: '0_1_50',
  QUICK_CONDITION_ID: 'LEVEL_90',
  SHOP_ID: 'MALL_ARENA',
  UP_STAGE_SCORE: 100,
});
