import { Int, Rewards, table } from '../core/table';

/** Rewards for those who have added the most wine. */
export const ItemWishRankConfigLO = table('ItemWishRankConfigLO', {
  id: Int,
  activityId: Int,
  rank: Int,
  rewards: Rewards,
});
