import { Int, Reward, table } from '../core/table';

/** The boxes of a super wheel, for a number of draws. */
export const LuckLotteryTimeRewardConfigLO = table('LuckLotteryTimeRewardConfigLO', {
  id: Int,
  activityId: Int,
  times: Int,
  rewards: Reward,
});
