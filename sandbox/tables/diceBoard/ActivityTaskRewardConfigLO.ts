import { ActivityTaskRewardConfigLO } from '#tables/activity/ActivityTaskRewardConfigLO';
import { rows } from '#tables/core/TableWriter';
import { taskRewardRow } from '../activity/activityRows';
import { BOARD_TASKS } from './activities';

export default rows(ActivityTaskRewardConfigLO, BOARD_TASKS.map(taskRewardRow));
