import { CrossArenaGlobalSettingLO } from '#tables/arena/CrossArenaGlobalSettingLO';
import { values } from '#tables/core/TableWriter';
import { ARENA_TRY, ARENA_TRY_GOODS } from './arena';

export default values(CrossArenaGlobalSettingLO, {
  ATTACK_POINT_COST: `4_${ARENA_TRY}_1`,
  BUY_REFRESH_TIME_COST: '0_0_5000',
  SWEEP_COST: `4_${ARENA_TRY}_5`,
  ARENA_IGNORE_TIMES: 10,
  COST_LIMIT: 10,
  COST_BUY_GOODS_ID: ARENA_TRY_GOODS,
  ARENA_MALL_ID: 'MALL_ARENA',
  INTEGRAL_ICON: 'tiny_bronze-cup',
  SEASON_START_CRON: '0 0 0 ? * 1',
  SEASON_END_CRON: '0 0 0 ? * 1',
});
