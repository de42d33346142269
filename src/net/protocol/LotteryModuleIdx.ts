/** Recruiting draws. */
export const LotteryModuleIdx = {
  MODULE: 39,

  // Requests
  GET_INFO: 1,
  LOTTERY: 2,
  DRAW_SCORE_GIFT: 3,
  WISH: 5,
  DRAW_THEME_REWARD: 6,
} as const;
