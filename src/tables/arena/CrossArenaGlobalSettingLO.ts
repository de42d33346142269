import { Cost, constants, Int, Text } from '../core/table';

/** The cross arena's costs, limits and season. */
export const CrossArenaGlobalSettingLO = constants('CrossArenaGlobalSettingLO', {
  /** The cost of an attack or a revenge. What the player owns of it are the attempts left. */
  ATTACK_POINT_COST: Cost,
  /** The cost of other opponents. */
  BUY_REFRESH_TIME_COST: Cost,
  /** The cost of several battles at once; its amount is their number. */
  SWEEP_COST: Cost,
  /** Attacks in a week after which battles may be skipped. */
  ARENA_IGNORE_TIMES: Int,
  /** The most attempts that come by themselves. */
  COST_LIMIT: Int,
  /** The row of `GoodsSettingLO` that sells attempts. */
  COST_BUY_GOODS_ID: Int,
  ARENA_MALL_ID: Text,
  INTEGRAL_ICON: Text,
  SEASON_START_CRON: Text,
  SEASON_END_CRON: Text,
});
