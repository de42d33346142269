import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activityWithFunction } from '../activity/activityWithFunction';
import * as Ids from './activities';

export default rows(ActivityTypeConfigLO, [
  activityWithFunction(Ids.CONTINUOUS_CHARGE, 'CONTINUOUS_CHARGE'),
  activityWithFunction(Ids.WEEK_CHARGE, 'ACCUMULATE_CHARGE', 'ACCUMULATE_CHARGE_WEEK'),
  activityWithFunction(Ids.SEASON_CHARGE, 'ACCUMULATE_CHARGE', 'ACCUMULATE_CHARGE_SEASON'),
  activityWithFunction(Ids.FESTIVAL_CHARGE, 'ACCUMULATE_CHARGE', 'ACCUMULATE_CHARGE_TEMPLATE'),
  activityWithFunction(Ids.WELFARE_CHARGE, 'WELFARE_CHARGE', 'WELFARE'),
  activityWithFunction(Ids.FAN_LOTTERY, 'CHARGE_LOTTERY', 'RICH_MAN_ACCUMULATE'),
  activityWithFunction(Ids.IMMORTAL_SIGN, 'CHARGE_SIGN', 'IMMORTAL_PREDESTINATION_SIGN'),
  activityWithFunction(Ids.IMMORTAL_GIFTS, 'COMMON_GIFT', 'IMMORTAL_PREDESTINATION_GIFT'),
]);
