// Module id and commands are our own numbers: a server's may differ.

/** The idle main line. */
export const HangModuleIdx = {
  MODULE: 7,

  // Requests
  COOMAND_ATTACK_BOSS: 1,
  COMMAND_DRAW_CHAPTER: 2,
  COMMAND_GET_INFO: 3,
  IDLE: 4,
  DRAW_OFFLINE_IDLE_REWARD: 5,
  VIEW_AVG_OFFLINE_IDLE_REWARD: 6,
  DRAW_AD_IDLE_REWARD: 7,
  KILL_IDLE_MONSTER: 8,
  BUY_SWEEP_TIMES: 9,
  DRAW_SWEEP_REWARD: 10,
  SWITCH_CHAPTER: 11,
  DRAW_ITEM_IDLE_REWARD: 12,
  GET_SWEEP_REWARD: 13,
} as const;
