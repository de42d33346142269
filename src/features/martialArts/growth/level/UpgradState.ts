/** What the level button of a card does now. */
export enum UpgradState {
  /** The other cards have to catch up first. */
  CAPPED = -3,
  NEEDS_STARS = -2,
  READY = 1,
  BREAKTHROUGH = 3,
  FULL = 5,
}
