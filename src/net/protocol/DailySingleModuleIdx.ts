// Module id and commands are our own numbers: a server's may differ.

/** The daily dungeons. */
export const DailySingleModuleIdx = {
  MODULE: 50,

  // Requests
  COMMAND_INFO: 1,
  COMMAND_ENTER: 2,
  COMMAND_ATTACK: 3,
  COMMAND_SWEEP: 4,
  COMMAND_BUY_ATTACK_TIME: 5,
} as const;
