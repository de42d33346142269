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
  /** How often the gift can be bought in one period. */
  buyLimit: Int,
  /** Whether its period is the day. */
  dailyReset: Bool,
  /** After this many purchases in all the gift lights the red point like a free one. */
  buyToFreeTimes: Int,
  /** Hours from the server's opening until the gift goes on sale. */
  showHours: Int,
  /** What it is worth, as a multiple of its price. */
  discountDesc: Float,
});
