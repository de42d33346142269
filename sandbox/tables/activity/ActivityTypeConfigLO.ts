import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from './activityRows';
import { ACTIVITY_STAR } from './starTasks';

export default rows(ActivityTypeConfigLO, [activity(ACTIVITY_STAR, 'ACTIVITY_TASK', 'ACTIVITY_STAR')]);
