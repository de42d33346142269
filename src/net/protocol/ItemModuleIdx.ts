// Module id and commands are our own numbers: a server's may differ.

/** The bag. */
export const ItemModuleIdx = {
  MODULE: 3,

  // Requests
  COMMAND_GET_ITEMS: 1,
  COMMAND_SELL_ITEMS: 2,
  COMMAND_SELL_ITEM: 3,
  COMMAND_RESOLVE: 4,
  OPEN_BOX: 5,
  CHOICE_BOX_REWARD: 6,
  COMMON_ITEM_SYNTHESIS: 7,
  ON_KEY_OPEN_BOX: 8,
  ON_KEY_SYNTHESIS: 9,

  // Pushes
  PUSH_COST_ITEMS: -1,
} as const;
