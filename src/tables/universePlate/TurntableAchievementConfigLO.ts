import { Int, Rewards, table } from '../core/table';

/** What everybody gets when all players together have won so many grand prizes. */
export const TurntableAchievementConfigLO = table('TurntableAchievementConfigLO', {
  id: Int,
  activityId: Int,
  times: Int,
  rewards: Rewards,
});
