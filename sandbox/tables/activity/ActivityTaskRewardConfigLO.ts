import { ActivityTaskRewardConfigLO } from '#tables/activity/ActivityTaskRewardConfigLO';
import { rows } from '#tables/core/TableWriter';
import { taskRewardRow } from './activityRows';
import { STAR_TASKS } from './starTasks';

export default rows(ActivityTaskRewardConfigLO, STAR_TASKS.map(taskRewardRow));
