// Module id and commands are our own numbers: a server's may differ.

/** The monthly sign-in. */
export const SignModuleIdx = {
  MODULE: 30,

  // Requests
  GET_INFO: 1,
  NORMAL_SIGN: 2,
  SIGN_AGAIN: 3,
  DAYS_REWARD: 4,
  COUNTER_SIGN: 5,
} as const;
