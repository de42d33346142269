import { Int, Rewards, table } from '../core/table';

/** Rewards for the stars of a chapter. */
export const EvilValleyAchievementConfigLO = table('EvilValleyAchievementConfigLO', {
  id: Int,
  chapterId: Int,
  starNum: Int,
  rewards: Rewards,
});
