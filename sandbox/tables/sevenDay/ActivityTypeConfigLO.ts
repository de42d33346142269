import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { SEVEN_DAY } from './sevenDays';

export default rows(ActivityTypeConfigLO, [{ id: SEVEN_DAY, clientType: 'SEVEN_DAY', activityType: 'SEVEN_DAY' }]);
