import { ActivityTaskRewardConfigLO } from '#tables/activity/ActivityTaskRewardConfigLO';
import { rows } from '#tables/core/TableWriter';
import { taskRewardRow } from '../activity/activityRows';
import { FLIP_TASKS } from './activities';

export default rows(ActivityTaskRewardConfigLO, FLIP_TASKS.map(taskRewardRow));
