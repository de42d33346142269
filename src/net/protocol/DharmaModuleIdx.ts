// Module id and commands are our own numbers: a server's may differ.

/** The Bodhidharma trial. */
export const DharmaModuleIdx = {
  MODULE: 53,

  // Requests
  REFRESH: 1,
  DEPLOY: 2,
  CHALLENGE: 3,
  DRAW_REWARD: 4,
  ZHAOSHI_USE: 5,
  ZHAOSHI_TAKE_OFF: 6,

  // Pushes
  PUSH_DAILY_RESET: -1,
} as const;
