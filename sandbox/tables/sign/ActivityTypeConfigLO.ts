import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import { EIGHT_DAYS, SELECT_SIGN } from './daySigns';

export default rows(ActivityTypeConfigLO, [
  activity(EIGHT_DAYS, 'DAY_SIGN', 'DAY_SIGN_2'),
  activity(SELECT_SIGN, 'DAY_SIGN', 'SELECT_SIGN'),
]);
