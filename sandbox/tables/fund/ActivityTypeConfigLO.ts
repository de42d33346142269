import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { FUNDS, LOULAN_GIFT } from './funds';

export default rows(ActivityTypeConfigLO, [
  ...FUNDS.map(({ id, clientType }) => ({ id, clientType, activityType: 'FUND_SYS' })),
  { id: LOULAN_GIFT, clientType: 'LOULAN_DAILY_REWARD', activityType: 'COMMON_GIFT' },
]);
