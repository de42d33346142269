// Module id and commands are our own numbers: a server's may differ.

/** Gifts offered for a limited time. */
export const MysticGiftModuleIdx = {
  MODULE: 34,

  // Requests
  ORDER: 1,
  PATCH_ORDER: 2,
  DRAW_GIFT: 3,
  CHOICE_REWARD: 4,
  GIFT_POP_WINDOWS: 5,
  GET_GIFT_INFO: 6,

  // Pushes
  PUSH_TRIGGER_GIFT: -1,
  PUSH_FINISH_GIFT: -2,
  PUSH_FINISH_PATH_GIFT: -3,
} as const;
