import { Int, Rewards, table } from '../core/table';

/** Rewards for the best damage of a day in a theme's trial. */
export const ThemeTrialAchievementConfigLO = table('ThemeTrialAchievementConfigLO', {
  id: Int,
  activityId: Int,
  damageValue: Int,
  rewards: Rewards,
});
