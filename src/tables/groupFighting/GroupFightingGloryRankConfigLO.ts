import { Int, Rewards, table } from '../core/table';

/** What the places of glory earn at the season's end. The id is the first rank; a row reaches to that of the next. */
export const GroupFightingGloryRankConfigLO = table('GroupFightingGloryRankConfigLO', {
  id: Int,
  rewardList: Rewards,
});
