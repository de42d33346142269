// Module id and commands are our own numbers: a server's may differ.

/** The seek-way season. */
export const SeekWayModuleIdx = {
  MODULE: 72,

  // Requests
  GET_MODULE_INFO: 1,
  REFRESH_OPPONENT: 2,
  ATTACK_MIRROR: 3,
  DRAW_SCORE_REWARD: 4,
  BUY_ATTACK_TIMES: 5,
  BUY_CHALLENGE_TIMES: 6,
  DRAW_RANK_REWARD: 7,

  // Pushes
  PUSH_BE_ATTACK_RECORD: -1,
  PUSH_ACTIVITY_START: -2,
} as const;
