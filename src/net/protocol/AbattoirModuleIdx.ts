/** The slaughterhouse ladder. */
export const AbattoirModuleIdx = {
  MODULE: 27,

  // Requests
  GET_MODULE_INFO: 1,
  REFRESH_OPPONENT: 2,
  CHALLENGE_OPPONENT: 3,
  SWEEP: 4,
  VIEW_RECORDS: 5,
  GET_OPPONENT_INFO: 6,
  DRAW_STAGE_REWARD: 7,
  DRAW_TASK_REWARD: 8,

  // Pushes
  PUSH_BE_CHALLENGE: -1,
  PUSH_SEASON_START: -2,

  // Between the servers; the client neither sends nor receives these.
  C_REFRESH_OPPONENT: 100,
  C_GET_OPPONENT_INFO: 101,
  C_UPLOAD_CHALLENGE_RESULT: 102,
  C_GET_ACTIVITY_INFO: 103,
  G_PUSH_DEFEND: 200,
  G_PUSH_DAILY_REWARD: 201,
  G_PUSH_SEASON_REWARD: 202,
  G_PUSH_SEASON_START: 203,
} as const;
