// Module id and commands are our own numbers: a server's may differ.

/** The cross arena. */
export const ArenaModuleIdx = {
  MODULE: 45,

  // Requests
  GET_INFO: 1,
  REFRESH_MIRROR: 2,
  ATTACK_MIRROR: 3,
  WORSHIP: 4,
  REVENGE: 5,
  QUICK_BATTLE: 6,
  DRAW_ACHIEVE_REWARD: 7,

  // Pushes
  PUSH_BE_ATTACK_LOST: -1,
} as const;
