import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import * as Ids from './activities';

export default rows(ActivityTypeConfigLO, [
  activity(Ids.GALA_WINE, 'ITEM_WISH', 'GALA_MAIN'),
  activity(Ids.GALA_STORES, 'LIMIT_STORE', 'GALA_LIMIT_MALL'),
  activity(Ids.GALA_PACKETS, 'CHARGE_RED_PACKET', 'GALA_ENVELOPE'),
  activity(Ids.GALA_SIGN, 'DAY_SIGN', 'GALA_SIGN'),
]);
