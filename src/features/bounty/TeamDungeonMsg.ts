export enum TeamDungeonMsg {
  /** Attempts, passes, or the difficulty that the player looks at. */
  CHANGE = 'CHANGE',
  /** Told by `TeamDungeonRollMgr`. */
  ROLL = 'ROLL',
}
