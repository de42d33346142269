/** What the fighting platform tells its views. */
export const FightingPlatformMsg = {
  /** Another phase, another step of a round, or another season. */
  STEP: 'FIGHTING_PLATFORM_ACTIVITY_UPDATE',
  /** The player's record: admission and ranks. */
  INFO: 'FIGHTING_PLATFORM_MODULE_INFO',
  OWN_MATCH: 'FIGHTING_PLATFORM_CURRENT_BATTLE',
  /** Candidates, the player's guess, or guess coins. */
  GUESS: 'FIGHTING_PLATFORM_UPDATE_BETINFO',
  /** Fights are over. */
  RESULTS: 'FIGHTING_PLATFORM_PROGRESS_RACE',
  /** The player's own matches and guesses of the season. */
  RECORDS: 'FIGHTING_PLATFORM_RECORDS',
  /** Last season's best, or a worship. */
  WORSHIP: 'FIGHTING_PLATFORM_WORSHIP',
} as const;
