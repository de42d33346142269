export const PlantMsg = {
  SOW: 'SOW',
  HARVEST: 'HARVEST',
  REFRESH_ORDER: 'REFRESH_ORDER',
  COMMIT_ORDER: 'COMMIT_ORDER',
  BUY_PRIVILEGE: 'BUY_PRIVILEGE',
  /** A crop has reached its next stage. */
  GROWING: 'GROWING',
  FRUIT_CHANGE: 'FRUIT_CHANGE',
} as const;
