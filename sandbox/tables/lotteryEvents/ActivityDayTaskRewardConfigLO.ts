import { rows } from '#tables/core/TableWriter';
import { ActivityDayTaskRewardConfigLO } from '#tables/lottery/ActivityDayTaskRewardConfigLO';
import { DAY_TASKS, THEME_TASKS } from './activities';

export default rows(
  ActivityDayTaskRewardConfigLO,
  DAY_TASKS.map(({ id, day, eventId, rewards }) => ({ id, activityId: THEME_TASKS, day, taskId: eventId, rewards })),
);
