import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { DRAGON_THEME, WISH_THEME } from './pools';

export default rows(ActivityTypeConfigLO, [
  { id: DRAGON_THEME, clientType: 'LOTTERY_DRAGON_THEME', activityType: 'LOTTERY' },
  { id: WISH_THEME, clientType: 'LOTTERY_WISH_THEME', activityType: 'LOTTERY' },
]);
