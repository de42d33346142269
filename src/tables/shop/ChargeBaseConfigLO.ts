import { Int, Rewards, Text, table } from '../core/table';

/** What the recharge window sells. */
export const ChargeBaseConfigLO = table('ChargeBaseConfigLO', {
  id: Int,
  /** The tab of the goods: 0 gold, 1 vouchers. */
  type: Int,
  chargeGoodsId: Int,
  reward: Rewards,
  icon: Text,
  sort: Int,
});
