/** Events of `TaskModule`. */
export const TaskMsg = {
  /** Events or task infos have changed. */
  TASK_REFENCE: 'TASK_REFENCE',
  /** An event has finished and left the store. */
  TASK_FINISH: 'TASK_FINISH',
} as const;
