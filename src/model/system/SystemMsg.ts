export const SystemMsg = {
  /** The server's day has changed. */
  ZERO_EVENT: 'ZERO_EVENT',
} as const;
