import { Int, Rewards, table } from '../core/table';

/** What the places earn at the end of a day. A row holds from its rank, the id, to that of the next. */
export const AbattoirDailyRankRewardConfigLO = table('AbattoirDailyRankRewardConfigLO', {
  id: Int,
  rewards: Rewards,
});
