import { Costs, Int, Rewards, table } from '../core/table';

/** What an up-star gift gives and sells at each star of a martial art. */
export const FundGiftConfigLO = table('FundGiftConfigLO', {
  id: Int,
  activityId: Int,
  baseId: Int,
  star: Int,
  freeRewards: Rewards,
  chargeRewards: Rewards,
  /** The price; without one it is sold for money. */
  costItems: Costs,
  chargeGoodsId: Int,
  /** How often it can be bought; below 0 without limit. */
  limitTimes: Int,
});
