// Module id and commands are our own numbers: a server's may differ.

/** The elixir furnace. */
export const FurnaceModuleIdx = {
  MODULE: 16,

  // Requests
  ACTIVE: 1,
  SMELT: 2,
  COLLECT: 3,
  CANCEL: 4,
  USE_ITEM_TO_SPEED_UP: 5,
  GET_MODULE_INFO: 6,
  USE_GOLD_TO_SPEED_UP: 7,

  // Pushes
  PUSH_SETTLE: -1,
} as const;
