/** Events of `TaskModule`. */
export const TaskMsg = {
  /** Events or task infos have changed, be it a count: it comes with every monster that falls. */
  TASK_REFENCE: 'TASK_REFENCE',
  /** An event is new or has finished, or a reward was drawn. */
  TASK_STEP: 'TASK_STEP',
  /** An event has finished and left the store. */
  TASK_FINISH: 'TASK_FINISH',
} as const;
