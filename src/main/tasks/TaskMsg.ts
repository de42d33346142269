/** Events of `TaskModule`. */
export const TaskMsg = {
  /** Events or records have changed, even if only a count. It comes with every monster that falls. */
  TASK_REFENCE: 'TASK_REFENCE',
  /** An event is new or has finished, or a reward was drawn. */
  TASK_STEP: 'TASK_STEP',
  /** An event has finished and was removed from the store. */
  TASK_FINISH: 'TASK_FINISH',
} as const;
