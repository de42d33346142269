import { ActivityTaskRewardConfigLO } from '#tables/activity/ActivityTaskRewardConfigLO';
import { rows } from '#tables/core/TableWriter';
import { PLATE_TASKS, TASKS } from './activities';

export default rows(
  ActivityTaskRewardConfigLO,
  TASKS.map(({ id, eventId, rewards }) => ({ id, activityId: PLATE_TASKS, taskId: eventId, rewards })),
);
