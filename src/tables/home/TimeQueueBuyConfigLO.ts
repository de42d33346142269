import { Cost, Int, Text, table } from '../core/table';

/** Further queues for rent: the price rises with their number. */
export const TimeQueueBuyConfigLO = table('TimeQueueBuyConfigLO', {
  id: Int,
  /** The kind of queue. */
  type: Text,
  /** The row holds while fewer queues than this were rented. */
  times: Int,
  /** Minutes. */
  time: Int,
  cost: Cost,
  /** A price that is struck through beside the cost. */
  price: Cost,
});
