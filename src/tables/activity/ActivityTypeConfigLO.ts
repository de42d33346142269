import { Int, Text, table } from '../core/table';

/** Activities. */
export const ActivityTypeConfigLO = table('ActivityTypeConfigLO', {
  id: Int,
  clientType: Text,
  activityType: Text,
  conditionId: Text,
});
