import { Bool, Costs, Float, Int, Lang, Rewards, table } from '../core/table';

/** The gifts of common gift activities. One without advertisement, price and costs is free. */
export const CommonGiftConfigLO = table('CommonGiftConfigLO', {
  id: Int,
  activityId: Int,
  name: Lang,
  rewards: Rewards,
  chargeId: Int,
  costs: Costs,
  advertisement: Bool,
  /** In one period. */
  buyLimit: Int,
  /** Its period is the day. */
  dailyReset: Bool,
  /** After so many purchases in all it lights the red point like a free one. */
  buyToFreeTimes: Int,
  /** On sale so long after the server has opened. */
  showHours: Int,
  /** What it is worth, as a multiple of its price. */
  discountDesc: Float,
});
