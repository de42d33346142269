// Module id and commands are our own numbers: a server's may differ.

/** Codes that the operator hands out. */
export const GiftCodeModuleIdx = {
  MODULE: 127,

  // Requests
  REDEEM: 1,
} as const;
