/** How far a card has come with its style. */
export enum StyleState {
  NONE = -1,
  /** Active, at a level that the tables don't know. */
  UNKNOWN_LEVEL = 0,
  /** A slot is empty, or the gems are too low for the first level. */
  LOCKED = 1,
  CAN_ACTIVATE = 2,
  /** Lower gems have brought it below the level that was paid for. */
  LOWERED = 3,
  CAN_RAISE = 4,
  FULL = 5,
}
