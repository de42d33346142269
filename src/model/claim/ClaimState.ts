/** How far the player is from a reward. */
export enum ClaimState {
  /** Something has to be bought or opened first. */
  LOCKED,
  UNREACHED,
  CLAIMABLE,
  CLAIMED,
}

export function claimStateOf(isReached: boolean, isClaimed: boolean): ClaimState {
  if (isClaimed) return ClaimState.CLAIMED;
  return isReached ? ClaimState.CLAIMABLE : ClaimState.UNREACHED;
}
