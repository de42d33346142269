// Module id and commands are our own numbers: a server's may differ.

/** Building queues. */
export const TimeQueueModuleIdx = {
  MODULE: 64,

  // Requests
  USE_ITEM_TO_SPEED_UP: 1,
  USE_GOLD_TO_SPEED_UP: 2,
  CANCEL_TIME_QUEUE: 3,
  REQUEST_HELP: 4,
  HELP_OTHER_SEED_UP: 5,
  BUY_TIME_QUEUE: 6,

  // Pushes
  PUSH_UPDATE_TIME_QUEUE: -1,
  PUSH_TIME_QUEUE_OPERATE_END: -2,
} as const;
