/** What `FundModule` tells its views. */
export enum FundMsg {
  BUY_FUND = 'BUY_FUND',
  GET_REWARD = 'GET_REWARD',
  /** A fund has been drawn empty, and another follows it. */
  NEXT_FUND = 'NEXT_FUND',
  GET_TASK_REWARD = 'GET_TASK_REWARD',
  ZERO_FRESH = 'ZERO_FRESH',
}
