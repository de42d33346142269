import { Int, Rewards, table } from '../core/table';

/** What the places of glory earn at the season's end. Each row holds from its rank to that of the next. */
export const GroupFightingGloryRankConfigLO = table('GroupFightingGloryRankConfigLO', {
  id: Int,
  rank: Int,
  rewards: Rewards,
});
