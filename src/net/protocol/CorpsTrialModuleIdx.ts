// Module id and commands are our own numbers: a server's may differ.

/** The guild trial. */
export const CorpsTrialModuleIdx = {
  MODULE: 80,

  // Requests
  GET_BOSS_INFO: 1,
  GET_RAN_INFO: 2,
  CHALLENGE: 3,
  BUY_CHALLENGE_TIMES: 4,
  CONVENE: 5,
  GET_CUR_LEVEL_BOSS: 6,
  VIEW_CHALLENGE_RECORD: 7,
  VIEW_ASSISTANCE_DATA: 8,
  ASSISTANCE: 9,
  VIEW_ASSISTANCE_RECORD: 10,

  // Pushes
  PUSH_BOSS_HP_CHANGE: -1,
  PUSH_CONVENE: -2,
  PUSH_BE_ASSIST: -3,
} as const;
