/** In the order in which lists show the tasks. */
export enum FundTaskState {
  FINISHED,
  IN_PROGRESS,
  DRAWN,
}
