export enum TeamTowerMsg {
  /** The season, what the player or the server has passed, or what has been drawn. */
  CHANGE = 'CHANGE',
}
