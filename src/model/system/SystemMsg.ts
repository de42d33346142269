export const SystemMsg = {
  /** The server's day has changed. */
  ZERO_EVENT: 'ZERO_EVENT',
  /** The daily reset at five o'clock. */
  RESET_EVENT: 'RESET_EVENT',
} as const;
