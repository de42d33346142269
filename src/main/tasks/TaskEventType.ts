/** The kinds of task events that the client can judge by itself. */
export const TaskEventType = {
  /** Finished when the player has this level. */
  LEVEL: 'LEVEL',
  /** Finished when the client reports it. */
  NORMAL: 'NORMAL',
} as const;
