// Module id and commands are our own numbers: a server's may differ.

/** Funds. */
export const FundModuleIdx = {
  MODULE: 36,

  // Requests
  BUY_FUND: 1,
  DRAW_REWARD: 2,
  DRAW_TASK: 3,

  // Pushes
  PUSH_BUY_FUND: -1,
  PUSH_DRAW_TASK_REWARD: -2,
} as const;
