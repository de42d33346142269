import { Int, Rewards, table } from '../core/table';

/** One row for each day of each month; the first of its rewards is shown. */
export const SignSettingLO = table('SignSettingLO', {
  id: Int,
  month: Int,
  day: Int,
  rewards: Rewards,
});
