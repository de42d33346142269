/** What `CavernModule` tells its views. */
export enum CavernMsg {
  /** A floor was entered, or login data came: everything may be different. */
  INFO = 'INFO',
  /** The player has moved, and may have explored a cell. */
  MOVE = 'MOVE',
  /** A choice or a battle has changed the map. */
  EVENT_COMPLETE = 'EVENT_COMPLETE',
}
