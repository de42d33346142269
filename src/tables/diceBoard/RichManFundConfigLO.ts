import { Cost, Int, Rewards, table } from '../core/table';

/** What whole laps of a dice board earn: a reward, and a gift that is for sale from then on. */
export const RichManFundConfigLO = table('RichManFundConfigLO', {
  id: Int,
  activityId: Int,
  /** How many laps earn it. */
  round: Int,
  freeRewards: Rewards,
  chargeRewards: Rewards,
  /** A gift is sold for this, or for money by the next column. */
  costItems: Cost,
  /** Row of `ChargeGoodsLO`. */
  chargeGoodsId: Int,
});
