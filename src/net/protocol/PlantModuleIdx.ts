// Module id and commands are our own numbers: a server's may differ.

/** The plant fields. */
export const PlantModuleIdx = {
  MODULE: 67,

  // Requests
  SOW: 1,
  HARVEST: 2,
  REFRESH_ORDER: 3,
  GET_ORDER_INFO: 4,
  COMMIT_ORDER: 5,
  ORDER_PRIVILEGE: 6,
  DECOMPOSITION: 7,
  SPEED_UP: 8,
  USE_GOLD_TO_SPEED_UP: 9,

  // Pushes
  PushFinishCharge: -1,
} as const;
