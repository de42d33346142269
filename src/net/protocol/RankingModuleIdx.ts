// Module id and commands are our own numbers: a server's may differ.

/** Rankings. */
export const RankingModuleIdx = {
  MODULE: 22,

  // Requests
  COMMAND_RANK_LIST: 1,
  COMMAND_RANK: 2,
  COMMAND_RANK_FROM_TO: 3,
  GET_RANK_TOP_INFO: 4,
} as const;
