import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import { DRAGON_THEME, WISH_THEME } from './pools';

export default rows(ActivityTypeConfigLO, [
  activity(DRAGON_THEME, 'LOTTERY', 'LOTTERY_DRAGON_THEME'),
  activity(WISH_THEME, 'LOTTERY', 'LOTTERY_WISH_THEME'),
]);
