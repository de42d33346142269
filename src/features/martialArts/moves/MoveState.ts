/** What the player can pay for a move just now. A stage comes before a level. */
export enum MoveState {
  NONE = -1,
  UP_STAGE = 1,
  UP_LEVEL = 2,
}
