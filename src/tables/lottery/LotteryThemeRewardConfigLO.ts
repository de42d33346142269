import { Int, Rewards, table } from '../core/table';

/** Rewards for the points of a theme. */
export const LotteryThemeRewardConfigLO = table('LotteryThemeRewardConfigLO', {
  id: Int,
  themeId: Int,
  score: Int,
  rewards: Rewards,
});
