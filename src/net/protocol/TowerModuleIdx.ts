/** The trial tower. */
export const TowerModuleIdx = {
  MODULE: 21,

  // Requests
  ATTACK: 1,
  DRAW_NODE: 2,
  DRAW_ACHIEVE: 3,
  GET_TOWER_INFO: 4,
  GET_TOWER_LV_INFO: 5,
  OVERWHELMINGLY: 6,
  SWEEP: 7,
} as const;
