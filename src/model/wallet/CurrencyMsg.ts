export const CurrencyMsg = {
  /** Data: the currency's name after a reward, none after a cost. */
  WALL_CHANGE: 'WALL_CHANGE',
} as const;
