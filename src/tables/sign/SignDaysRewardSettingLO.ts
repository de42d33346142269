import { Int, Rewards, table } from '../core/table';

/** The chests of the monthly sign-in. */
export const SignDaysRewardSettingLO = table('SignDaysRewardSettingLO', {
  /** How many signed days open the chest. */
  id: Int,
  rewards: Rewards,
});
