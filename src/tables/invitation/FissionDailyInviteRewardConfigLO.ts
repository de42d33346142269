import { Int, Rewards, table } from '../core/table';

/** The id is the number of shares on one day that earns the rewards. */
export const FissionDailyInviteRewardConfigLO = table('FissionDailyInviteRewardConfigLO', {
  id: Int,
  rewards: Rewards,
});
