import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { EIGHT_DAYS, SELECT_SIGN } from './daySigns';

export default rows(ActivityTypeConfigLO, [
  { id: EIGHT_DAYS, clientType: 'DAY_SIGN_2', activityType: 'DAY_SIGN' },
  { id: SELECT_SIGN, clientType: 'SELECT_SIGN', activityType: 'DAY_SIGN' },
]);
