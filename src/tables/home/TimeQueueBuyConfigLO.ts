import { Cost, Int, Text, table } from '../core/table';

/** Further queues for rent: the price rises with their number. */
export const TimeQueueBuyConfigLO = table('TimeQueueBuyConfigLO', {
  id: Int,
  /** The kind of queue. */
  type: Text,
  /** The row holds while fewer were rented. */
  times: Int,
  /** Minutes. */
  time: Int,
  cost: Cost,
  /** Struck through beside the cost. */
  price: Cost,
});
