import { Int, Rewards, table } from '../core/table';

/** What the places earn at the end of a season. A row holds from its rank, the id, to that of the next. */
export const AbattoirSeasonRankRewardConfigLO = table('AbattoirSeasonRankRewardConfigLO', {
  id: Int,
  rewards: Rewards,
});
