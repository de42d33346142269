import { Int, Reward, table } from '../core/table';

/** The boxes of a super wheel, for so many draws. */
export const LuckLotteryTimeRewardConfigLO = table('LuckLotteryTimeRewardConfigLO', {
  id: Int,
  activityId: Int,
  times: Int,
  rewards: Reward,
});
