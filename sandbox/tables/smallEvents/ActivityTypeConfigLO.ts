import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import { activityWithFunction } from '../activity/activityWithFunction';
import * as Ids from './activities';

export default rows(ActivityTypeConfigLO, [
  activityWithFunction(Ids.LUCKY_WHEEL, 'LUCKY_WHEEL'),
  activityWithFunction(Ids.SUPER_WHEEL, 'LUCK_LOTTERY', 'SUPER_WHEEL'),
  activity(Ids.ZERO_BUY, 'ZERO_BUY'),
  activityWithFunction(Ids.BARGAIN, 'CUT_A_KNIFE', 'CUT_AKNIFE'),
  activityWithFunction(Ids.RISE_STEADILY, 'RISE_STEADILY'),
  activity(Ids.NORMAL_CAT, 'FORTUNE_CAT'),
  activity(Ids.FESTIVAL_CAT, 'FORTUNE_CAT', 'FORTUNE_CAT_FESTIVAL'),
  activityWithFunction(Ids.SLOT_MACHINE, 'TIGER_MACHINE'),
]);
