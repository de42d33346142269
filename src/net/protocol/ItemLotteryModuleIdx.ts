/** Draws paid with items. */
export const ItemLotteryModuleIdx = {
  MODULE: 44,

  // Requests
  ITEM_LOTTERY: 1,
  FREE_LOTTERY: 2,
  DRAW_REWARD: 3,
} as const;
