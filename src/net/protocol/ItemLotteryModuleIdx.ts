// Offered to servers, data and hosts: nothing in the game calls it.
// Module id and commands are our own numbers: a server's may differ.

/** Draws paid with items. */
export const ItemLotteryModuleIdx = {
  MODULE: 44,

  // Requests
  ITEM_LOTTERY: 1,
  FREE_LOTTERY: 2,
  DRAW_REWARD: 3,
} as const;
