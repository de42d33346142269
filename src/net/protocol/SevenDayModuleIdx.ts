/** The seven-day event. */
export const SevenDayModuleIdx = {
  MODULE: 119,

  // Requests
  DRAW_TASK_REWARD: 1,
  DRAW_STAGE_REWARD: 2,
  PURCHASE: 3,
  ONE_KEY_DRAW_TASK: 4,
  BUY_GIFT: 5,

  // Pushes
  PUSH_BUY_GIFT: -1,
} as const;
