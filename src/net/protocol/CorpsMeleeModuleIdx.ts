// Module id and commands are our own numbers: a server's may differ.

/** The guild melee. */
export const CorpsMeleeModuleIdx = {
  MODULE: 84,

  // Requests
  GET_MODULE_INFO: 1,
  MATCH: 2,
  BUY_BUFF: 3,
  CHALLENGE: 4,
  DRAW_PLAYER_ACHIEVE_REWARD: 5,
  DRAW_CORPS_ACHIEVE_REWARD: 6,
  DRAW_PLAYER_RANK_REWARD: 7,
  DRAW_CORPS_RANK_REWARD: 8,
  GET_GLOBAL_RECORD: 9,
  GET_CORPS_RECORD: 10,
  REVENGE: 11,

  // Pushes
  PUSH_ACTIVITY_START: -1,
  PUSH_ADD_CORPS_TIMES: -2,
  PUSH_CORPS_RECORD: -3,
  PUSH_GLOBAL_RECORD: -4,
  PUSH_CORPS_SCORE: -5,
} as const;
