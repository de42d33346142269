import { ActivityTaskRewardConfigLO } from '#tables/activity/ActivityTaskRewardConfigLO';
import { rows } from '#tables/core/TableWriter';
import { ACTIVITY_STAR, STAR_TASKS } from './starTasks';

export default rows(
  ActivityTaskRewardConfigLO,
  STAR_TASKS.map(({ id, eventId, rewards }) => ({ id, activityId: ACTIVITY_STAR, taskId: eventId, rewards })),
);
