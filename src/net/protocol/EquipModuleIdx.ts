// Module id and commands are our own numbers: a server's may differ.

/** Gear dropped by the idle battle. */
export const EquipModuleIdx = {
  MODULE: 11,

  // Requests
  DECOMPOSE_CUR_EQUIP: 1,
  WEAR_EQUIP: 2,
  REFINE_LEVEL: 3,
  REFINE_STAGE: 4,
  TRAMMELS_UP_LEVEL: 5,
} as const;
