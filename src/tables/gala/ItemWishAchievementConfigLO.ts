import { Int, Lang, Rewards, table } from '../core/table';

/** What the jars of all players earn for everybody. */
export const ItemWishAchievementConfigLO = table('ItemWishAchievementConfigLO', {
  id: Int,
  activityId: Int,
  num: Int,
  serverAchName: Lang,
  rewards: Rewards,
});
