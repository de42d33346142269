/** What the king battle tells its views. */
export const KingBattleMsg = {
  /** Another phase or another season has begun. */
  PHASE: 'KING_BATTLE_PHASE',
  /** Within a phase bets have opened or closed, or it is known whether the player takes part. */
  STEP: 'KING_BATTLE_STEP',
  /** Fights are over. */
  RESULTS: 'KING_BATTLE_RESULTS',
  BETS: 'KING_BATTLE_BETS',
  COINS: 'KING_BATTLE_COINS',
  /** Worships, or the reward for the own place. */
  HONOURS: 'KING_BATTLE_HONOURS',
} as const;
