import { Int, Lang, Rewards, table } from '../core/table';

/** Rewards for the attacks of a day; the id is their number. */
export const GroupFightingAttackConfigLO = table('GroupFightingAttackConfigLO', {
  id: Int,
  title: Lang,
  rewardList: Rewards,
});
