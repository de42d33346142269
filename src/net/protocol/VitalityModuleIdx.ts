// Module id and commands are our own numbers: a server's may differ.

/** Stamina. */
export const VitalityModuleIdx = {
  MODULE: 5,

  // Requests
  GET_INFO: 1,
  BUY_VITALITY: 2,
} as const;
