import { Int, Text, table } from '../core/table';

/** The days of a wish event. */
export const MidAutumnConfigLO = table('MidAutumnConfigLO', {
  id: Int,
  activityId: Int,
  /** The number of the day, from 1. */
  openDay: Int,
  /** What can be wished for. */
  poolId: Text,
});
