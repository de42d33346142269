import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import * as Ids from './activities';

export default rows(ActivityTypeConfigLO, [
  activity(Ids.DICE_BOARD, 'RICH_MAN'),
  activity(Ids.DICE_TASKS, 'ACTIVITY_TASK', 'RICH_MAN_TASK'),
  activity(Ids.DICE_GIFTS, 'COMMON_GIFT', 'RICHMAN_LIMIT_GIFT'),
  activity(Ids.DICE_EXCHANGE, 'LIMIT_GIFT', 'RICH_MAN_LIMIT_EXCHANGE'),
  activity(Ids.DICE_CHARGE, 'ACCUMULATE_CHARGE', 'RICH_MAN_NORMAL_ACCUMULATE'),
]);
