import { Int, Rewards, table } from '../core/table';

/** The wishes of a pool, by the `activityId` of its rows. */
export const LotteryWishBaseConfigLO = table('LotteryWishBaseConfigLO', {
  id: Int,
  /** Draws before a wish can be made. */
  times: Int,
  /** A wish comes true within this many draws. */
  wishTimes: Int,
  /** Rewards that are shown beside the wish. */
  wishRews: Rewards,
});
