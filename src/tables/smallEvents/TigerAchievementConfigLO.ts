import { Int, Rewards, table } from '../core/table';

/** Rewards for a number of draws on a slot machine. */
export const TigerAchievementConfigLO = table('TigerAchievementConfigLO', {
  id: Int,
  activityId: Int,
  times: Int,
  rewards: Rewards,
});
