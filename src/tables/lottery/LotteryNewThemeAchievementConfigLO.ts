import { Int, Rewards, table } from '../core/table';

/** Rewards for a number of themed draws; each grand prize has its own. */
export const LotteryNewThemeAchievementConfigLO = table('LotteryNewThemeAchievementConfigLO', {
  id: Int,
  activityId: Int,
  grandId: Int,
  lotteryTimes: Int,
  rewards: Rewards,
});
