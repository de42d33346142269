/** The Loulan draw. */
export const LoulanLotteryModuleIdx = {
  MODULE: 37,

  // Requests
  SELECT_GRAND: 1,
  LOTTERY: 2,
} as const;
