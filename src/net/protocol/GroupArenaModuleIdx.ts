// Module id and commands are our own numbers: a server's may differ.

/** The group arena. */
export const GroupArenaModuleIdx = {
  MODULE: 46,

  // Requests
  GET_INFO: 1,
  MATCH_OPPONENTS: 2,
  CHALLENGE: 3,
  GET_RECORDS: 4,
  DRAW_TASK_REWARD: 5,
  WORSHIP: 6,

  // Pushes
  PUSH_CHALLENGE_RECORD: -1,
  PUSH_PROMOTION_OR_DOWN: -2,
  PUSH_GROUP_ARENA_STATE_CHANGE: -3,
} as const;
