/** What can be done for the wing next. */
export enum WingState {
  LEVEL_UP = 1,
  STAGE_UP = 2,
  FULL = 3,
}
