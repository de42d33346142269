// Module id and commands are our own numbers: a server's may differ.

/** What the homestead's buildings produce. */
export const InstallationResourceModuleIdx = {
  MODULE: 63,

  // Requests
  COMMAND_GATHER: 1,
  COMMAND_SHOW_RESOURCE: 2,

  // Pushes
  PUSH_REFRESH_RESOURCE: -1,
  PUSH_COST_TO_ADD_RESOURCE: -2,
} as const;
