import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import * as Ids from './activities';

export default rows(ActivityTypeConfigLO, [
  activity(Ids.GALA_WINE, 'ITEM_WISH', 'GALA_MAIN'),
  activity(Ids.GALA_SIGN, 'DAY_SIGN', 'GALA_SIGN'),
]);
