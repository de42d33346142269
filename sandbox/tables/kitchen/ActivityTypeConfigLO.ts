import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import { KITCHEN } from './kitchen';

export default rows(ActivityTypeConfigLO, [activity(KITCHEN, 'LIMIT_GIFT', 'RICHMAN_COOK')]);
