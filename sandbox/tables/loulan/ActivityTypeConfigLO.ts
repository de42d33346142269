import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import * as Ids from './activities';

export default rows(ActivityTypeConfigLO, [
  activity(Ids.LOULAN_HUNT, 'LOTTERY_GRAND', 'LOULAN_LOTTERY_GRAND'),
  activity(Ids.LOULAN_TRIALS, 'HERO_TRIAL', 'LOULAN_HERO_TRIALS'),
  activity(Ids.LOULAN_SIGN, 'DAY_SIGN', 'LOULAN_SIGN'),
  activity(Ids.LOULAN_EXCHANGE, 'LIMIT_GIFT', 'LOULAN_LIMIT_EXCHANGE'),
  activity(Ids.LOULAN_BOOST, 'LIMIT_GIFT', 'LOULAN_BOOST_1'),
  activity(Ids.LOULAN_CHARGE, 'ACCUMULATE_CHARGE', 'LOULAN_ACCUMULATE_CHARGE'),
  activity(Ids.EVIL_HUNT, 'LOTTERY_GRAND', 'LOULAN_LOTTERY_GRAND_2'),
  activity(Ids.EVIL_EXCHANGE, 'LIMIT_GIFT', 'LOULAN_LIMIT_EXCHANGE_2'),
]);
