// Module id and commands are our own numbers: a server's may differ.

/** The sign-in that starts again every seven days. */
export const LoopSignModuleIdx = {
  MODULE: 33,

  // Requests
  DRAW_SIGN_REWARD: 1,
} as const;
