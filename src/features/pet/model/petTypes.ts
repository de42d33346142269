export enum PetLineupPos {
  /** The battle companion. */
  MAIN = 0,
  ASSIST_ONE = 1,
  ASSIST_TWO = 2,
}

export const LINEUP_POSITIONS = [PetLineupPos.MAIN, PetLineupPos.ASSIST_ONE, PetLineupPos.ASSIST_TWO] as const;

/** The position of a companion that stands nowhere. */
export const NO_POSITION = -1;

/** Passives with a higher key come with souls. */
export const LAST_BASE_KEY = 3;

/** What a soul level brings. */
export enum PetSoulType {
  ADDITION = 'ADDITION',
  /** A place for a passive. */
  PASSIVE = 'PASSIVE',
  SKILL = 'SKILL',
  /** Another figure for the companion. */
  VARIANT = 'VARIANT',
}

/** What a tap on a cell of a companion list does. */
export enum PetCellEvent {
  CLICK = 'CLICK',
  NONE = 'NONE',
  BUY = 'BUY',
}
