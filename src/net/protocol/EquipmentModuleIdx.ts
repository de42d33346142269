/** Artifact souls. */
export const EquipmentModuleIdx = {
  MODULE: 74,

  // Requests
  DECOMPOSE_EQUIP: 1,
  WEAR_EQUIP: 2,
  REFINE_LEVEL: 3,
  WASH: 4,
  SAVE_WASH: 5,
  ACTIVE: 6,
  OPEN_SLOT: 7,
  REFINE_LEVEL_ONE: 8,
  LOCKED: 9,
} as const;
