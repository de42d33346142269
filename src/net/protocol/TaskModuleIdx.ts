// Module id and commands are our own numbers: a server's may differ.

/** Task events of every feature. */
export const TaskModuleIdx = {
  MODULE: 6,

  // Requests
  COMMAND_UPDATE_CLIENT_TASK: 1,
  DRAW_TASK_REWARD: 2,

  // Pushes
  PUSH_ACCEPT_TASK: -1,
  PUSH_UPDATE_TASK: -2,
  PUSH_TRUNK_REWARD: -3,
} as const;
