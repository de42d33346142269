// Module id and commands are our own numbers: a server's may differ.

/** Immortals. */
export const ImmortalModuleIdx = {
  MODULE: 13,

  // Requests
  GET_INFO: 1,
  UNLOCK: 2,
  GIVING_GIFT: 3,
  FIGHT: 4,
  ADVENTURE: 5,
  DRAW_ADVENTURE: 6,
  CALL_BACK: 7,
  DRAW_LEVEL_REWARD: 8,
  BATTLE: 9,
} as const;
