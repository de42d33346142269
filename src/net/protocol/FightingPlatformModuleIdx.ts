// Module id and commands are our own numbers: a server's may differ.

/** The fighting platform. */
export const FightingPlatformModuleIdx = {
  MODULE: 77,

  // Requests
  GET_PLAYER_INFO: 1,
  GET_CAN_JOIN: 2,
  GET_CURRENT_BATTLE: 3,
  GET_BET_INFO: 4,
  BET: 5,
  DRAW_BET_COIN: 6,
  GET_KING_BATTLE_RECORD: 7,
  GET_PRE: 8,
  GET_PLAYER_BATTLE_RECORD: 9,
  GET_BET_RECORD: 10,
  WORSHIP: 11,
  GET_PRE_TOP: 12,

  // Pushes
  PUSH_BATTLE: -1,
  PUSH_BET: -2,
  PUSH_BET_RATE: -3,
  PUSH_BATTLE_END: -4,
  PUSH_BET_BATTLE_END: -5,
  PUSH_LINEUP_UPDATE: -6,
  PUSH_BATTLE_RESULT: -7,
  PUSH_KING_BATTLE_START: -8,
  PUSH_BET_DEPLOY_CHANGE: -9,
  PUSH_PET_REWARD: -10,
} as const;
