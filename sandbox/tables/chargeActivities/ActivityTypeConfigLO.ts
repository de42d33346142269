import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import * as Ids from './activities';

const activity = (id: number, activityType: string, clientType: string, level: number) => ({
  id,
  activityType,
  clientType,
  conditionId: `LEVEL_${level}`,
});

export default rows(ActivityTypeConfigLO, [
  activity(Ids.CONTINUOUS_CHARGE, 'CONTINUOUS_CHARGE', 'CONTINUOUS_CHARGE', 16),
  activity(Ids.WEEK_CHARGE, 'ACCUMULATE_CHARGE', 'ACCUMULATE_CHARGE_WEEK', 16),
  activity(Ids.SEASON_CHARGE, 'ACCUMULATE_CHARGE', 'ACCUMULATE_CHARGE_SEASON', 16),
  activity(Ids.FESTIVAL_CHARGE, 'ACCUMULATE_CHARGE', 'ACCUMULATE_CHARGE_TEMPLATE', 32),
  activity(Ids.WELFARE_CHARGE, 'WELFARE_CHARGE', 'WELFARE', 14),
  activity(Ids.IMMORTAL_SIGN, 'CHARGE_SIGN', 'IMMORTAL_PREDESTINATION_SIGN', 26),
  activity(Ids.IMMORTAL_GIFTS, 'COMMON_GIFT', 'IMMORTAL_PREDESTINATION_GIFT', 26),
]);
