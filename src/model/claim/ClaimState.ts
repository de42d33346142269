/** How far the player is from a reward. */
export enum ClaimState {
  /** The player has to buy or open something first. */
  LOCKED,
  UNREACHED,
  CLAIMABLE,
  CLAIMED,
}

export function claimStateOf(isReached: boolean, isClaimed: boolean): ClaimState {
  if (isClaimed) return ClaimState.CLAIMED;
  return isReached ? ClaimState.CLAIMABLE : ClaimState.UNREACHED;
}

const LIST_ORDER = [ClaimState.CLAIMABLE, ClaimState.UNREACHED, ClaimState.LOCKED, ClaimState.CLAIMED];

/** Sorts the rows of a list: what can be claimed stands first, what has been claimed last. */
export function claimableFirst(a: { state: ClaimState }, b: { state: ClaimState }): number {
  return LIST_ORDER.indexOf(a.state) - LIST_ORDER.indexOf(b.state);
}
