/** The quiz. It shares its module with the period gift. */
export const AnsweringModuleIdx = {
  MODULE: 59,

  // Requests
  START_ANSWERING: 1,
  ANSWERING: 2,
  SEND_CHAT: 3,
  VOTE: 4,
  VIEW_VOTING_INFO: 5,
  DRAW_ACHIEVEMENT: 6,
  VOTE_TARGET: 7,

  // Pushes
  PUSH_FINISH_ANSWERING: -1,
  PUSH_UPDATE_RANK: -2,
  PUSH_DAILY_RANK_SETTLE: -3,
} as const;
