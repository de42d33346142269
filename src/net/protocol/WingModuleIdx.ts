/** Wings. */
export const WingModuleIdx = {
  MODULE: 65,

  // Requests
  WING_UP_LV: 1,
  WING_UP_STAGE: 2,
  LEVEL_UP_SKIN: 4,
  UNLOCK_SKIN: 5,
  WEAR_SKIN: 6,
  IMBUE: 7,
  ONE_KEY_IMBUE: 8,
} as const;
