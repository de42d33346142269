import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { ACTIVITY_STAR } from './starTasks';

export default rows(ActivityTypeConfigLO, [
  { id: ACTIVITY_STAR, clientType: 'ACTIVITY_STAR', activityType: 'ACTIVITY_TASK' },
]);
