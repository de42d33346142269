/** Orders and payment. */
export const OrderModuleIdx = {
  MODULE: 47,

  // Requests
  COMMAND_CREATE_ORDER: 1,
  GET_CHARGE_RECORD: 2,
  USE_VOUCHER: 3,

  // Pushes
  PUSH_CHARGE: -1,
  PUSH_CURRENCY_CHANGE: -2,
  PUSH_CHARGE_BACK_REWARD: -3,
  PUSH_BASE_REWARD: -4,
} as const;
