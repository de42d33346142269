import { Costs, Float, Int, Rewards, Text, table } from '../core/table';

/** Goods of the shops. */
export const GoodsSettingLO = table('GoodsSettingLO', {
  id: Int,
  mallId: Text,
  rewards: Rewards,
  costs: Costs,
  limit: Int,
  vipLimit: Int,
  /** When the limit starts anew, as cron text. */
  refCorn: Text,
  condition: Text,
  discount: Float,
});
