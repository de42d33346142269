export enum DartsSlotState {
  LOCKED = 0,
  EMPTY = 1,
  USED = 2,
}

/** Which weapons are deployed, from the view of one weapon. */
export enum DartsDeployState {
  SEVERAL = 0,
  NONE = 1,
  ONLY_THIS = 2,
  ONE_OTHER = 3,
}

/** Stands in place of a weapon's id where there is no weapon. */
export const NO_WEAPON = -1;
