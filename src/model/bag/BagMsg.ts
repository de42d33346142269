export const BagMsg = {
  PACK_CHANGE: 'PACK_CHANGE',
  /** The player got an item of a kind that they had never owned. */
  ITEM_HISTORY_UPDATE: 'ITEM_HISTORY_UPDATE',
} as const;
