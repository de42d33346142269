/** VIP levels. */
export const VipModuleIdx = {
  MODULE: 25,

  // Requests
  COMMAND_GET_VIP: 1,
  BUY_VIP_GIFT: 2,
  DRAW_DAILY_REWARD: 3,
  DRAW_CARD_VIP_REWARD: 4,

  // Pushes
  COMMAND_SEND_VIP: -1,
  COMMAND_VIP_CHANGE: -6,
} as const;
