import { openingConditionOf } from '#sandbox/functions/allFunctions';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import * as Ids from './activities';

const activity = (id: number, activityType: string, clientType: string) => ({
  id,
  activityType,
  clientType,
  conditionId: openingConditionOf(clientType),
});

export default rows(ActivityTypeConfigLO, [
  activity(Ids.CONTINUOUS_CHARGE, 'CONTINUOUS_CHARGE', 'CONTINUOUS_CHARGE'),
  activity(Ids.WEEK_CHARGE, 'ACCUMULATE_CHARGE', 'ACCUMULATE_CHARGE_WEEK'),
  activity(Ids.SEASON_CHARGE, 'ACCUMULATE_CHARGE', 'ACCUMULATE_CHARGE_SEASON'),
  activity(Ids.FESTIVAL_CHARGE, 'ACCUMULATE_CHARGE', 'ACCUMULATE_CHARGE_TEMPLATE'),
  activity(Ids.WELFARE_CHARGE, 'WELFARE_CHARGE', 'WELFARE'),
  activity(Ids.FAN_LOTTERY, 'CHARGE_LOTTERY', 'RICH_MAN_ACCUMULATE'),
  activity(Ids.IMMORTAL_SIGN, 'CHARGE_SIGN', 'IMMORTAL_PREDESTINATION_SIGN'),
  activity(Ids.IMMORTAL_GIFTS, 'COMMON_GIFT', 'IMMORTAL_PREDESTINATION_GIFT'),
]);
