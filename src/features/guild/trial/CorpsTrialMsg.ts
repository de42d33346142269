/** What `CorpsTrialModule` tells. */
export const CorpsTrialMsg = {
  /** Counts of the day or the boss's health. */
  INFO_UPDATE: 'INFO_UPDATE',
  /** The guild stands on another level, or has beaten the last one. */
  LEVEL_UPDATE: 'LEVEL_UPDATE',
  RANK_UPDATE: 'RANK_UPDATE',
} as const;
