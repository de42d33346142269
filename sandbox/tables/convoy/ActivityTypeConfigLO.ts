import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import { CONVOY_GIFTS } from './activities';

export default rows(ActivityTypeConfigLO, [activity(CONVOY_GIFTS, 'COMMON_GIFT', 'GUARD_COMMON_GIFT')]);
