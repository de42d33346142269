/** What `CorpsMatchModule` tells. */
export const CorpsMatchMsg = {
  /** What the player has done in the war, or can claim. */
  CORPS_MATCH_MODULE_UPDATE: 'CORPS_MATCH_MODULE_UPDATE',
  /** A phase, a round or a season has begun. */
  CORPS_MATCH_ACTIVITY_UPDATE: 'CORPS_MATCH_ACTIVITY_UPDATE',
  /** Who fights whom, and their stars. */
  CORPS_MATCH_MATH_INFO: 'CORPS_MATCH_MATH_INFO',
  /** The fortresses of a side: their defenders, marks and bonuses. */
  CORPS_MATCH_MATH_OPPONENT_INFO: 'CORPS_MATCH_MATH_OPPONENT_INFO',
  CORPS_MATCH_ACHIEVE_UPDATE: 'CORPS_MATCH_ACHIEVE_UPDATE',
} as const;
