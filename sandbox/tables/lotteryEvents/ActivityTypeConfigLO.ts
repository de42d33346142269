import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import {
  CARD_FLIP,
  CARD_FLIP_TASKS,
  THEME_BOOST,
  THEME_LOTTERY,
  THEME_SIGN,
  THEME_TASKS,
  THEME_TRIAL,
  THOUSAND,
  UP_STAR,
} from './activities';

export default rows(ActivityTypeConfigLO, [
  activity(THEME_LOTTERY, 'LOTTERY_NEW_THEME', 'THEME_LOTTERY_MAIN'),
  activity(THEME_TRIAL, 'THEME_TRIAL'),
  activity(UP_STAR, 'FUND_GIFT', 'THEME_FUND_GIFT'),
  activity(THEME_SIGN, 'DAY_SIGN', 'THEME_SIGN'),
  activity(THEME_TASKS, 'ACTIVITY_DAY_TASK', 'THEME_TASK'),
  activity(THEME_BOOST, 'LIMIT_GIFT', 'THEME_BOOST'),
  activity(CARD_FLIP, 'LOTTERY_SELECT'),
  activity(CARD_FLIP_TASKS, 'ACTIVITY_TASK', 'LOTTERY_SELECT_TASK'),
  activity(THOUSAND, 'THOUSAND_LOTTERY'),
]);
