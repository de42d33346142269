export enum DartsSlotState {
  LOCKED = 0,
  EMPTY = 1,
  USED = 2,
}

/** What is deployed, as one weapon sees it. */
export enum DartsDeployState {
  SEVERAL = 0,
  NONE = 1,
  ONLY_THIS = 2,
  ONE_OTHER = 3,
}

/** In place of a weapon's id. */
export const NO_WEAPON = -1;
