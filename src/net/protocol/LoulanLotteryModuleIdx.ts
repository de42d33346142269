// Module id and commands are our own numbers: a server's may differ.

/** The Loulan draw. */
export const LoulanLotteryModuleIdx = {
  MODULE: 37,

  // Requests
  SELECT_GRAND: 1,
  LOTTERY: 2,
} as const;
