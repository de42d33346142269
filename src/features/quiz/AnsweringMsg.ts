declare module '#framework/core/Listener' {
  interface EventData {
    ANSWERING_FRESH: Judged;
  }
}

/** What `AnsweringModule` tells its views. */
export enum AnsweringMsg {
  ANSWERING_START = 'ANSWERING_START',
  /** An answer was judged; the data is a `Judged`. */
  ANSWERING_FRESH = 'ANSWERING_FRESH',
  /** The time is over. */
  ANSWERING_END = 'ANSWERING_END',
  /** A subject or an option was chosen. */
  ANSWERING_CHECK = 'ANSWERING_CHECK',
  ANSWERING_DRAW_ACHIEVEMENT = 'ANSWERING_DRAW_ACHIEVEMENT',
  /** A new day has cleared the quiz. */
  ANSWERING_TIMES_FRESH = 'ANSWERING_TIMES_FRESH',
}

export type Judged = readonly [isRight: boolean, letter: string];
