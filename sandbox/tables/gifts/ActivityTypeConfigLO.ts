import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import { activityWithFunction } from '../activity/activityWithFunction';
import * as Ids from './activities';

export default rows(ActivityTypeConfigLO, [
  activity(Ids.FIRST_CHARGE, 'CHARGE_DAY_GIFT'),
  activity(Ids.COMPANION_SALE, 'CHARGE_DAY_GIFT', 'LIMITTIME_GIFT'),
  activityWithFunction(Ids.SUPER_VALUE, 'SUPER_VALUE'),
  activity(Ids.CUSTOM_GIFT, 'CUSTOM_GIFT'),
  activity(Ids.WEEK_GIFTS, 'COMMON_GIFT', 'PERIOD_GIFT_WEEK'),
  activity(Ids.MONTH_GIFTS, 'COMMON_GIFT', 'PERIOD_GIFT_MOON'),
  // Gifts of a group have no entry of their own.
  ...[...Ids.DAILY_GIFTS, ...Ids.NEW_SERVER_GIFTS, ...Ids.GROWTH_GIFTS].map((id) =>
    activity(id, 'COMMON_GIFT', 'NEST_GIFT'),
  ),
  activityWithFunction(Ids.ONE_TIME_MALL, 'LIMIT_GIFT', 'ONE_TIME_ONLY_MALL'),
  activityWithFunction(Ids.SUMMER_GIFT, 'LIMIT_GIFT', 'SUMMER_GIFT'),
  activity(Ids.PEARL_PACKAGES, 'LIMIT_PACKAGE'),
  activity(Ids.JADE_PACKAGES, 'LIMIT_PACKAGE', 'SUPER_WHEEL_CHARGE'),
  activity(Ids.ONLINE_GIFT, 'ONLINE_GIFT', 'DAY_GIFT'),
]);
