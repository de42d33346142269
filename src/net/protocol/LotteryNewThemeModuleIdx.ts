/** The themed draw. */
export const LotteryNewThemeModuleIdx = {
  MODULE: 73,

  // Requests
  SELECT_GRAND: 1,
  LOTTERY: 2,
} as const;
