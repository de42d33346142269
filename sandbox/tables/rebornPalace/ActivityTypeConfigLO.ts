import { openingConditionOf } from '#sandbox/functions/allFunctions';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { PALACE, PALACE_GIFTS } from './palace';

export default rows(ActivityTypeConfigLO, [
  {
    id: PALACE,
    activityType: 'REBORN_PALACE',
    clientType: 'REBORN_PALACE_TASK',
    conditionId: openingConditionOf('REBORN_PALACE_TASK'),
  },
  {
    id: PALACE_GIFTS,
    activityType: 'COMMON_GIFT',
    clientType: 'REBORN_PALACE_GIFT',
    conditionId: openingConditionOf('REBORN_PALACE_GIFT'),
  },
]);
