import { Int, Rewards, Text, table } from '../core/table';

/** What lies under the cards of a card flip. */
export const LotterySelectRewardConfigLO = table('LotterySelectRewardConfigLO', {
  id: Int,
  poolId: Text,
  rewards: Rewards,
  /** For a grand prize: the pool of the other cards. */
  commonPoolId: Text,
});
