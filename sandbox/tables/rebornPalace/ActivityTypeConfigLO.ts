import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activityWithFunction } from '../activity/activityWithFunction';
import { PALACE, PALACE_GIFTS } from './palace';

export default rows(ActivityTypeConfigLO, [
  activityWithFunction(PALACE, 'REBORN_PALACE', 'REBORN_PALACE_TASK'),
  activityWithFunction(PALACE_GIFTS, 'COMMON_GIFT', 'REBORN_PALACE_GIFT'),
]);
