import { eventIdOf, type TaskPlan } from '../tasks/plans';

/** The rows of one activity, with ids that count from its own. */
export function rowsOf<Row>(activityId: number, plain: readonly Row[]) {
  return plain.map((row, index) => ({ id: activityId * 100 + index + 1, activityId, ...row }));
}

/** The tasks of one activity, each with the id of the event that counts it. */
export const activityTasks = <Plan extends TaskPlan>(activityId: number, plans: readonly Plan[]) =>
  rowsOf(activityId, plans).map((task) => ({ ...task, eventId: eventIdOf(task.id) }));

/** The row of `ActivityTaskRewardConfigLO` for such a task. */
export const taskRewardRow = ({ id, activityId, eventId, rewards }: ReturnType<typeof activityTasks>[number]) => ({
  id,
  activityId,
  taskId: eventId,
  rewards,
});

/** A row of `ActivityTypeConfigLO`; most types are shown behind the UI id of their own name. */
export const activity = (id: number, activityType: string, clientType = activityType) => ({
  id,
  activityType,
  clientType,
});
