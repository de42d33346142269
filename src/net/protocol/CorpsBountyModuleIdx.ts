// Module id and commands are our own numbers: a server's may differ.

/** The guild's bounty bar. */
export const CorpsBountyModuleIdx = {
  MODULE: 83,

  // Requests
  GET_MODULE_INFO: 1,
  VIEW_BOUNTY_BAR: 2,
  ACCEPT_TASK: 3,
  SPEED_UP_REFRESH: 4,
  GIVE_UP_TASK: 5,
  DRAW_TASK: 6,
  VIEW_CORPS_RANK: 7,

  // Pushes
  PUSH_ACTIVITY_START: -1,
  PUSH_TASK_REFRESH: -2,
} as const;
