/** The phase of an activity. The server's state push carries the name. */
export enum ActivityState {
  NOT_START = 'NOT_START',
  START = 'START',
  /** Nothing counts any more, but rewards may still be taken. */
  REWARD = 'REWARD',
  STOP = 'STOP',
}
