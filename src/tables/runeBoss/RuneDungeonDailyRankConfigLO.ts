import { Int, Rewards, Text, table } from '../core/table';

/** Rewards for the places of a day, by boss. `day`: from which day of the server on a group of rows holds. */
export const RuneDungeonDailyRankConfigLO = table('RuneDungeonDailyRankConfigLO', {
  id: Int,
  day: Int,
  bossId: Text,
  rank: Int,
  rewards: Rewards,
});
