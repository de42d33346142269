import { ActivityTaskRewardConfigLO } from '#tables/activity/ActivityTaskRewardConfigLO';
import { rows } from '#tables/core/TableWriter';
import { taskRewardRow } from '../activity/activityRows';
import { TASKS } from './activities';

export default rows(ActivityTaskRewardConfigLO, TASKS.map(taskRewardRow));
