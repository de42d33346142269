// Module id and commands are our own numbers: a server's may differ.

/** Realms. */
export const BoundaryModuleIdx = {
  MODULE: 23,

  // Requests
  COMMON_RECEIVE_REWARDS: 1,
  COMMON_BOUNDARY_UPGRADE: 2,
  COMMAND_DAILY_DRAW: 3,
  RECEIVE_ALL_TASK_REWARD: 4,
} as const;
