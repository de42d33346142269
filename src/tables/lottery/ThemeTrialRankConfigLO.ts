import { Int, Rewards, table } from '../core/table';

/** Rewards for the places in a theme's trial. */
export const ThemeTrialRankConfigLO = table('ThemeTrialRankConfigLO', {
  id: Int,
  activityId: Int,
  rank: Int,
  rewards: Rewards,
});
