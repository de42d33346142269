/** What a view shows for a task. */
export enum TaskState {
  NOT_STARTED,
  IN_PROGRESS,
  /** Its reward waits. */
  FINISH,
  /** Its reward has been drawn. */
  END,
}
