/** The state of one side of a level, the free or the paid one. */
export enum LevelState {
  /** The paid side, before the purchase. */
  LOCKED = -1,
  UNREACHED,
  DRAWABLE,
  DRAWN,
}

/** `isOwned`: the side is free, or has been bought. */
export function levelStateOf(isReached: boolean, isDrawn: boolean, isOwned: boolean): LevelState {
  if (isReached && isDrawn) return LevelState.DRAWN;
  if (!isOwned) return LevelState.LOCKED;
  return isReached ? LevelState.DRAWABLE : LevelState.UNREACHED;
}
