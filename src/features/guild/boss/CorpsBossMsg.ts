/** What `CorpsBossModule` tells. */
export const CorpsBossMsg = {
  /** The boss has come or gone, or another one has taken its place. */
  INFO_UPDATE: 'INFO_UPDATE',
  /** The boss's health, the guild's inspiration, or what the player has done and can claim. */
  STATE_UPDATE: 'STATE_UPDATE',
  /** A member has fought: places in the rankings may have changed. */
  CHALLENGE_END: 'CHALLENGE_END',
} as const;
