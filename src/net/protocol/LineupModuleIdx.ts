// Module id and commands are our own numbers: a server's may differ.

/** Saved lineups. */
export const LineupModuleIdx = {
  MODULE: 10,

  // Requests
  DEPLOY: 1,
  DEPLOY_CHOICE: 2,
} as const;
