import { Int, Rewards, table } from '../core/table';

/** What a player's own jars of one day earn, rising; the last is the day's goal. */
export const ItemWishOwnAchievementConfigLO = table('ItemWishOwnAchievementConfigLO', {
  id: Int,
  activityId: Int,
  num: Int,
  rewards: Rewards,
});
