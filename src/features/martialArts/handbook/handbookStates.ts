/** The states of a kind's entry in the handbook. */
export enum HandbookState {
  NEVER_OWNED = -1,
  CAN_ACTIVATE = 1,
  /** A card of the kind has had more stars than the entry. */
  CAN_UPGRADE = 2,
  COMPLETE = 3,
}

/** The states of a tier of the gallery. */
export enum GalleryState {
  CLAIMABLE = 1,
  CLAIMED = 2,
  OUT_OF_REACH = 3,
}
