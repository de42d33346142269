// Module id and commands are our own numbers: a server's may differ.

/** The guild war. */
export const CorpsMatchModuleIdx = {
  MODULE: 78,

  // Requests
  GET_MODULE_INFO: 1,
  GET_MATCH_INFO: 2,
  GET_OPPONENT_INFO: 3,
  CHALLENGE: 4,
  VIEW_TOTAL_RECORD: 5,
  VIEW_RECORD: 6,
  IN_FORTRESS: 7,
  OUT_FORTRESS: 8,
  SELECT_IN_FORTRESS: 9,
  SELECT_OUT_FORTRESS: 10,
  TAB_FORTRESS: 11,
  DRAW_ACHIEVE: 12,
  DRAW_CORPS_ACHIEVE: 13,

  // Pushes
  PUSH_CHALLENGE_RECORD: -1,
  PUSH_ACTIVITY_START: -2,
  PUSH_IN_TAB_FORTRESS: -3,
  PUSH_DEF_SHOW_INFO: -4,
  PUSH_PERIOD_RECORD: -5,
} as const;
