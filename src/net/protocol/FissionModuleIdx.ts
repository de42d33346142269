// Module id and commands are our own numbers: a server's may differ.

/** Invitations. */
export const FissionModuleIdx = {
  MODULE: 35,

  // Requests
  GET_INVITE_CODE: 1,
  WRITE_INVITE_CODE: 2,
  INVITE_SUCCESS: 3,
  GET_FIRST_INVITE: 4,
  GET_INVITE_LIST: 5,
  DRAW_FIRST_INVITE_REWARD: 6,
  DRAW_FIRST_SHARE_REWARD: 7,
  DRAW_DAILY_INVITE_REWARD: 8,
  DRAW_ACC_INVITE_REWARD: 9,
  CHARGE_FINISH_INVITE: 10,
  SUBSCRIBE: 11,
  DRAW_FIRST_SUBSCRIBE_REWARD: 12,
  DRAW_COLLECT_REWARD: 13,

  // Pushes
  PUSH_INVITE_SUCCESS: -1,
  PUSH_INVITE_ARRIVE_LEVEL: -2,
} as const;
