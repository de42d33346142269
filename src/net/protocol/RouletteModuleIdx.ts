// Offered to servers, data and hosts: nothing in the game calls it.

/** The roulette. */
export const RouletteModuleIdx = {
  MODULE: 106,

  // Requests
  SPIN: 1,
  DOUBLE_REWARD: 2,
} as const;
