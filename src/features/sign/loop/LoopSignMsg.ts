/** What `LoopSignModule` tells its window. */
export enum LoopSignMsg {
  /** Rewards were drawn. */
  SIGN = 'SIGN',
  ZERO_UPDATE = 'ZERO_UPDATE',
}
