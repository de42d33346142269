// Module id and commands are our own numbers: a server's may differ.

/** Missions. */
export const MissionModuleIdx = {
  MODULE: 24,

  // Requests
  GET_INFO: 1,
  START: 2,
  DRAW_TASK_REWARD: 3,
  STOP: 4,

  // Pushes
  PUSH_TASK_START: -1,
} as const;
