/** What `DharmaModule` tells its views. */
export const DharmaMsg = {
  DHARMA_ATTACK_START: 'DHARMA_ATTACK_START',
  /** A wave is over, or a new day has begun. */
  DHARMA_ATTACK_END: 'DHARMA_ATTACK_END',
  /** Rewards of first victories were claimed. */
  DHARMA_DRAW: 'DHARMA_DRAW',
} as const;
