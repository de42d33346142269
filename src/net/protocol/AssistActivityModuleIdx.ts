// Offered to servers, data and hosts: nothing in the game calls it.
// Module id and commands are our own numbers: a server's may differ.

/** The assist activity. */
export const AssistActivityModuleIdx = {
  MODULE: 38,

  // Requests
  GET_MODULE_INFO: 1,
  VIEW_ASSIST_INFO: 2,
  DRAW_ACHIEVE_REWARD: 3,
  VIEW_DRAW_RECORD: 4,
} as const;
