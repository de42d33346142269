import { Int, Rewards, table } from '../core/table';

/** What the places of the players earn at the end of a season, by its group. */
export const GuardPlayerRankConfigLO = table('GuardPlayerRankConfigLO', {
  id: Int,
  group: Int,
  rank: Int,
  rewards: Rewards,
});
