/** The bargain event. */
export const CutAKnifeModuleIdx = {
  MODULE: 92,

  // Requests
  SEND_CUT_CHAT: 1,
  HELP_CUT: 2,
  BUY_GOODS: 3,
  HELP_TARGET_CUT: 4,

  // Pushes
  PUSH_FINISH_CUT: -1,
} as const;
