import { openingConditionOf } from '#sandbox/functions/allFunctions';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import * as Ids from './activities';

export default rows(ActivityTypeConfigLO, [
  {
    id: Ids.LUCKY_WHEEL,
    activityType: 'LUCKY_WHEEL',
    clientType: 'LUCKY_WHEEL',
    conditionId: openingConditionOf('LUCKY_WHEEL'),
  },
  {
    id: Ids.SUPER_WHEEL,
    activityType: 'LUCK_LOTTERY',
    clientType: 'SUPER_WHEEL',
    conditionId: openingConditionOf('SUPER_WHEEL'),
  },
  { id: Ids.ZERO_BUY, activityType: 'ZERO_BUY', clientType: 'ZERO_BUY' },
  {
    id: Ids.BARGAIN,
    activityType: 'CUT_A_KNIFE',
    clientType: 'CUT_AKNIFE',
    conditionId: openingConditionOf('CUT_AKNIFE'),
  },
  {
    id: Ids.RISE_STEADILY,
    activityType: 'RISE_STEADILY',
    clientType: 'RISE_STEADILY',
    conditionId: openingConditionOf('RISE_STEADILY'),
  },
  { id: Ids.NORMAL_CAT, activityType: 'FORTUNE_CAT', clientType: 'FORTUNE_CAT' },
  { id: Ids.FESTIVAL_CAT, activityType: 'FORTUNE_CAT', clientType: 'FORTUNE_CAT_FESTIVAL' },
  {
    id: Ids.SLOT_MACHINE,
    activityType: 'TIGER_MACHINE',
    clientType: 'TIGER_MACHINE',
    conditionId: openingConditionOf('TIGER_MACHINE'),
  },
]);
