// Offered to servers, data and hosts: nothing in the game calls it.

/** The period gift. It shares its module with the quiz. */
export const PeriodGiftModuleIdx = {
  MODULE: 59,

  // Requests
  PURCHASE_FREE_GIFT: 1,
  SELECT_REWARDS: 2,
  CREATE_ORDER: 3,

  // Pushes
  PURCHASE_PUSH: -1,
  OUT_TIME_PUSH: -2,
} as const;
