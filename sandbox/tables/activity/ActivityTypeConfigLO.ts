import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(ActivityTypeConfigLO, [
  { id: 1, clientType: 'SEVEN_DAY', activityType: 'SEVEN_DAY' },
  { id: 2, clientType: 'FUND', activityType: 'FUND', conditionId: 'LEVEL_10' },
]);
