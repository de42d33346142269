export enum AuctionState {
  /** The goods can be seen, but not bid for. */
  PREPARE,
  AUCTION,
  /** The instant of the end. */
  PUBLICITY,
  /** The state before the start, too. */
  END,
}
