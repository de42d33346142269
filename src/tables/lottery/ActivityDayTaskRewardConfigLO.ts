import { Int, Rewards, table } from '../core/table';

/** Tasks of an activity that open day by day. */
export const ActivityDayTaskRewardConfigLO = table('ActivityDayTaskRewardConfigLO', {
  id: Int,
  activityId: Int,
  day: Int,
  /** Row of `TaskEventConfigLO`. */
  taskId: Int,
  rewards: Rewards,
});
