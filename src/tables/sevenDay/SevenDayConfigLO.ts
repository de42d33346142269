import { Int, table } from '../core/table';

/** One row for each seven-day activity; the other tables name it as their `baseId`. */
export const SevenDayConfigLO = table('SevenDayConfigLO', {
  id: Int,
  activityId: Int,
  maxScore: Int,
});
