import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import { SEVEN_DAY } from './sevenDays';

export default rows(ActivityTypeConfigLO, [activity(SEVEN_DAY, 'SEVEN_DAY')]);
