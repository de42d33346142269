import { Int, Rewards, table } from '../core/table';

/** The chests of the monthly sign-in. */
export const SignDaysRewardSettingLO = table('SignDaysRewardSettingLO', {
  /** The signed days that open it. */
  id: Int,
  rewards: Rewards,
});
