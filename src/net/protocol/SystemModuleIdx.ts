// Module id and commands are our own numbers: a server's may differ.

/** The server's clock, the protocol description and the daily resets. */
export const SystemModuleIdx = {
  MODULE: 1,

  // Requests
  GET_SYSTEM_TIME: 1,
  REQUEST_DESCRIPTION: 2,
  MD5_DESCRIPTION: 3,

  // Pushes
  PUSH_SYSTEM_TIME: -1,
  PUSH_ZERO_HOUR: -2,
  PUSH_FIVE_HOUR: -3,
  PUSH_OPEN_SERVER: -4,
  PUSH_RESET_HOUR: -5,
  PUSH_CHARGE_COMPLEMENT: -6,
} as const;
