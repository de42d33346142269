import { rows } from '#tables/core/TableWriter';
import { ActivityDayTaskRewardConfigLO } from '#tables/lottery/ActivityDayTaskRewardConfigLO';
import { taskRewardRow } from '../activity/activityRows';
import { DAY_TASKS } from './activities';

export default rows(
  ActivityDayTaskRewardConfigLO,
  DAY_TASKS.map((task) => ({ ...taskRewardRow(task), day: task.day })),
);
