import { Int, Rewards, table } from '../core/table';

/** Rewards for a number of draws of a treasure hunt. */
export const LotteryGrandAchievementConfigLO = table('LotteryGrandAchievementConfigLO', {
  id: Int,
  activityId: Int,
  lotteryTimes: Int,
  rewards: Rewards,
});
