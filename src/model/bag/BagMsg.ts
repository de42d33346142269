export const BagMsg = {
  PACK_CHANGE: 'PACK_CHANGE',
  /** An item of a kind never owned before has come. */
  ITEM_HISTORY_UPDATE: 'ITEM_HISTORY_UPDATE',
} as const;
