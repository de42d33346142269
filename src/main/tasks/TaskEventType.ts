/** The kinds of task events that the client can judge by itself. */
export const TaskEventType = {
  /** Done when the player has the level. */
  LEVEL: 'LEVEL',
  /** Done when the client says so. */
  NORMAL: 'NORMAL',
} as const;
