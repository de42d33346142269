import { Int, Rewards, table } from '../core/table';

/** The days of the sign-in activities, rising. */
export const DaySignBaseConfigLO = table('DaySignBaseConfigLO', {
  id: Int,
  activityId: Int,
  loginDay: Int,
  rewards: Rewards,
});
