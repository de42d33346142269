/** The mall. */
export const MallModuleIdx = {
  MODULE: 32,

  // Requests
  COMMAND_GET_LOG: 1,
  COMMAND_BUY_ITEM: 2,
  COMMAND_REFRESH: 3,

  // Pushes
  BUY_PUSH: -1,
} as const;
