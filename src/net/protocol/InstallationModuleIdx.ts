// Module id and commands are our own numbers: a server's may differ.

/** The homestead's buildings. */
export const InstallationModuleIdx = {
  MODULE: 62,

  // Requests
  COMMON_INFO: 1,
  COMMON_BUY: 2,
  COMMON_LEVEL_UP: 3,
  ENTER: 4,
  LEAVE: 5,
  FURNITURE_LEVEL_UP: 6,
  DRAW_TASK_REWARD: 7,

  // Pushes
  PUSH_INSTALL_REWARD: -1,
  PUSH_INSTALL_LEVEL_UP: -2,
  PUSH_INSTALL_AUTO_REWARD: -3,
} as const;
