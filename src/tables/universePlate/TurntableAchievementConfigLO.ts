import { Int, Rewards, table } from '../core/table';

/** What everybody gets when all players together have won a number of grand prizes. */
export const TurntableAchievementConfigLO = table('TurntableAchievementConfigLO', {
  id: Int,
  activityId: Int,
  times: Int,
  rewards: Rewards,
});
