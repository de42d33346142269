import { Int, Rewards, table } from '../core/table';

/** What the places of the guilds earn at the end of a season, by its group. */
export const GuardCorpsRankConfigLO = table('GuardCorpsRankConfigLO', {
  id: Int,
  group: Int,
  rank: Int,
  rewards: Rewards,
});
