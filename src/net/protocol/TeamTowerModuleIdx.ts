// Module id and commands are our own numbers: a server's may differ.

/** The team tower. */
export const TeamTowerModuleIdx = {
  MODULE: 58,

  // Requests
  INFO: 1,
  CREATE_TEAM: 2,
  CHALLENGE: 3,
  DRAW_REWARD: 4,
  DRAW_SERVICE_REWARD: 5,
  DRAW_TASK_REWARD: 6,
  SHOW_SERVICE_PASS_PLAYER: 7,
  MARTIALARTS_SHOW: 8,
  DEPLOY: 9,

  // Pushes
  PUSH_BATTLE_RESULT: -1,
  PUSH_ACTIVITY_START: -2,
  PUSH_SERVICE_PASS_PLAYER: -3,
} as const;
