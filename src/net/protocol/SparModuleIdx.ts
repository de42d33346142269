// Module id and commands are our own numbers: a server's may differ.

/** Sparring between players. */
export const SparModuleIdx = {
  MODULE: 49,

  // Requests
  INITIATE_SPAR: 1,
  SPAR: 2,
  DRAW_REWARD: 3,

  // Pushes
  PUSH_FINISH_SPAR: -1,
  PUSH_BATTLE_REWARD: -2,
} as const;
