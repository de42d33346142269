/** What can be found on a cell. */
export enum CavernEventType {
  EMPTY = 'EMPTY',
  RANDOM_REWARD = 'RANDOM_REWARD',
  BLESS = 'BLESS',
  RECOVER = 'RECOVER',
  /** Its smoke swallows the fog around it. */
  CLEAR_SMOKE = 'CLEAR_SMOKE',
  MONSTER = 'MONSTER',
  /** The way down to the next floor. */
  OPEN_DOOR = 'OPEN_DOOR',
}
