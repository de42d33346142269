import { Ints } from '../core/columns';
import { Costs, Int, Text, table } from '../core/table';

/** How a mall gets new goods. */
export const TimeSettingLO = table('TimeSettingLO', {
  id: Text,
  /** "PLA_INTERVAL": free refreshes come back with time. "NO_AUTO_REF": never by itself. Any other: at set times. */
  type: Text,
  /** The most free refreshes that can be held. */
  freeTimes: Int,
  /** Paid refreshes in a period. */
  limit: Int,
  /** Without a `limit`: the paid refreshes for each realm. */
  refLimit: Ints,
  segCosts: Costs,
});
