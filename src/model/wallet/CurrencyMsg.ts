export const CurrencyMsg = {
  /** Event. Its data is the currency's name after a reward, and nothing after a cost. */
  WALL_CHANGE: 'WALL_CHANGE',
} as const;
