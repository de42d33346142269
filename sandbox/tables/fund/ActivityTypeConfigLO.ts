import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { activity } from '../activity/activityRows';
import { FUNDS, LOULAN_GIFT } from './funds';

export default rows(ActivityTypeConfigLO, [
  ...FUNDS.map(({ id, clientType }) => activity(id, 'FUND_SYS', clientType)),
  activity(LOULAN_GIFT, 'COMMON_GIFT', 'LOULAN_DAILY_REWARD'),
]);
