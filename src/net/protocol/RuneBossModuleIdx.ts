// Module id and commands are our own numbers: a server's may differ.

/** The rune boss. */
export const RuneBossModuleIdx = {
  MODULE: 51,

  // Requests
  DRAW_DAMAGE: 1,
  ATTACK: 2,
  BUY_CHALLENGE_ITEM: 3,
  ONE_KEY_DRAW_DAMAGE_REWARD: 4,
  SWAP: 5,
} as const;
