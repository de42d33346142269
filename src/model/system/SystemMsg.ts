export const SystemMsg = {
  /** Event: the server's day has changed. */
  ZERO_EVENT: 'ZERO_EVENT',
  /** Event: the daily reset at five o'clock. */
  RESET_EVENT: 'RESET_EVENT',
} as const;
