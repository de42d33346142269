/** Treasure boxes. */
export const TreasureBoxModuleIdx = {
  MODULE: 9,

  // Requests
  OPEN_BOX: 1,
  BUY_EXP: 2,
  LEVEL_UP: 3,
  ITEM_SPEED: 4,
  VIEW_AD_SPEED: 5,
  SPECIFY_ATTR: 6,
  EXCHANGE_BOX: 7,
  ONE_KEY_EXCHANGE_BOX: 8,

  // Pushes
  PUSH_UP_LV_END_TIME: -1,
} as const;
