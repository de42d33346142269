import { Int, Rewards, table } from '../core/table';

/** What the offer `configId` gives back, from the day `days` on; that of the purchase is 1. */
export const ZeroBuyRewardConfigLO = table('ZeroBuyRewardConfigLO', {
  id: Int,
  configId: Int,
  days: Int,
  rewards: Rewards,
});
