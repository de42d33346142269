import { Int, Rewards, table } from '../core/table';

/** The tasks of the activities that are a list of tasks. */
export const ActivityTaskRewardConfigLO = table('ActivityTaskRewardConfigLO', {
  id: Int,
  activityId: Int,
  /** Row of `TaskEventConfigLO`. */
  taskId: Int,
  rewards: Rewards,
});
