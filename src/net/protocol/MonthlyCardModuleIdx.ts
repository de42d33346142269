/** Monthly cards. */
export const MonthlyCardModuleIdx = {
  MODULE: 68,

  // Requests
  BUY_MONTHLY_CARD: 1,
  DRAW_MONTHLY_REWARD: 3,

  // Pushes
  PUSH_MONTHLY_CARD: -1,
  PUSH_BUY_MONTHLY_CARD_PEOPLE_AMOUNT: -2,
  PUSH_MONTHLY_CARD_CHARGE: -3,
} as const;
