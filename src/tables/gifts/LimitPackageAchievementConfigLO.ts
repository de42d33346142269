import { Int, Lang, Rewards, table } from '../core/table';

/** Rewards for the charge of a package activity, the lowest first. */
export const LimitPackageAchievementConfigLO = table('LimitPackageAchievementConfigLO', {
  id: Int,
  activityId: Int,
  chargeNum: Int,
  achDesc: Lang,
  rewards: Rewards,
});
