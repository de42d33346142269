import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import * as Ids from './activities';

export default rows(ActivityTypeConfigLO, [
  activity(Ids.PLATE, 'TURNTABLE', 'UNIVERSE_PLATE_MAIN'),
  activity(Ids.PLATE_TASKS, 'ACTIVITY_TASK', 'UNIVERSE_PLATE_TASK'),
  activity(Ids.PLATE_GIFTS, 'LIMIT_GIFT', 'UNIVERSE_PLATE_IN_PURCHASE'),
  activity(Ids.PLATE_CHARGE, 'ACCUMULATE_CHARGE', 'UNIVERSE_PLATE_ACCUMULATE'),
]);
