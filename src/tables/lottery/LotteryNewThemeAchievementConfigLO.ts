import { Int, Rewards, table } from '../core/table';

/** Rewards for so many themed draws; each grand prize has its own. */
export const LotteryNewThemeAchievementConfigLO = table('LotteryNewThemeAchievementConfigLO', {
  id: Int,
  activityId: Int,
  grandId: Int,
  lotteryTimes: Int,
  rewards: Rewards,
});
