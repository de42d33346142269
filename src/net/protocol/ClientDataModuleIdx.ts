// Module id and commands are our own numbers: a server's may differ.

/** Settings and marks that the client keeps on the server. */
export const ClientDataModuleIdx = {
  MODULE: 4,

  // Requests
  SAVE_CLIENT_DATA: 1,
  SAVE_DATA_FOR_TOMORROW_CLEAR: 2,
} as const;
