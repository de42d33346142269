import { Int, Rewards, table } from '../core/table';

/** What the places of a level earn each day. A row holds from its rank to that of the next. */
export const GroupArenaLevelDailyRewardConfigLO = table('GroupArenaLevelDailyRewardConfigLO', {
  id: Int,
  level: Int,
  rank: Int,
  rewards: Rewards,
});
