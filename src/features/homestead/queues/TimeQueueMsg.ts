export const TimeQueueMsg = {
  /** Queues have come, changed or gone. */
  TIME_QUEUE_UPDATE: 'TIME_QUEUE_UPDATE',
  /** A queue was rented. */
  TIME_QUEUE_PURCHASE_TIMES_UPDATE: 'TIME_QUEUE_PURCHASE_TIMES_UPDATE',
} as const;
