/** How far today's quiz is. */
export enum AnsweringState {
  NOT_ANSWERED = 0,
  ANSWERING = 1,
  /** No question is left, or no time. */
  ANSWERED = 2,
}

/** The states of a reward for the number of answers. */
export enum AchievementState {
  UNREACHED = 0,
  DRAWN = 1,
  REACHED = 2,
}
