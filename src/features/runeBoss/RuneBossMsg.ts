/** Events of the rune bosses' model. */
export const RuneBossMsg = {
  /** Other challenges are left, or a new day has begun. */
  RUNE_BOSS_CHALLENGE_TIMES: 'RUNE_BOSS_CHALLENGE_TIMES',
  /** An attack or a sweep has counted. */
  RUNE_BOSS_CHALLENGE: 'RUNE_BOSS_CHALLENGE',
  RUNE_BOSS_REWARD_CHANGE: 'RUNE_BOSS_REWARD_CHANGE',
  /** The bosses have left for today. */
  RUNE_BOSS_END: 'RUNE_BOSS_END',
} as const;
