import { Int, Lang, Rewards, table } from '../core/table';

/** Rewards for the wins of a day; the id is their number. */
export const GroupFightingWinConfigLO = table('GroupFightingWinConfigLO', {
  id: Int,
  title: Lang,
  rewardList: Rewards,
});
