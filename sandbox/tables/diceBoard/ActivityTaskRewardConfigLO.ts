import { ActivityTaskRewardConfigLO } from '#tables/activity/ActivityTaskRewardConfigLO';
import { rows } from '#tables/core/TableWriter';
import { BOARD_TASKS, DICE_TASKS } from './activities';

export default rows(
  ActivityTaskRewardConfigLO,
  BOARD_TASKS.map(({ id, eventId, rewards }) => ({ id, activityId: DICE_TASKS, taskId: eventId, rewards })),
);
