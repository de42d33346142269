/** What can be done with a tier today. */
export enum WelfareState {
  CAN_RECEIVE = 1,
  NOT_ACTIVATE,
  ALREADY_RECEIVE,
}
