/** The state of a task as views show it. */
export enum TaskState {
  NOT_STARTED,
  IN_PROGRESS,
  /** The task is finished, and its reward can be drawn. */
  FINISH,
  /** The task's reward has been drawn. */
  END,
}
