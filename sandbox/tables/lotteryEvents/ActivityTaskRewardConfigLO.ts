import { ActivityTaskRewardConfigLO } from '#tables/activity/ActivityTaskRewardConfigLO';
import { rows } from '#tables/core/TableWriter';
import { CARD_FLIP_TASKS, FLIP_TASKS } from './activities';

export default rows(
  ActivityTaskRewardConfigLO,
  FLIP_TASKS.map(({ id, eventId, rewards }) => ({ id, activityId: CARD_FLIP_TASKS, taskId: eventId, rewards })),
);
