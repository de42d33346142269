// Module id and commands are our own numbers: a server's may differ.

/** Group fighting. */
export const GroupFightingModuleIdx = {
  MODULE: 48,

  // Requests
  INFO: 1,
  ENTER: 2,
  REFRESH: 3,
  ATTACK: 4,
  GET_BATTLE_RESULT: 5,
  DRAW_STATE_REWARD: 6,
  DRAW_DAILY_REWARD: 7,
  WORSHIP_TOP: 8,
  WORSHIP: 9,
  STAGE_CHANGE: 10,

  // Pushes
  PUSH_ACTIVITY_START: -1,
  PUSH_GLORY_DROWN: -2,
} as const;
