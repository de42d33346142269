/** What the trial tells its views. */
export const DharmaMsg = {
  /** Other martial arts are lent. */
  DHARMA_MARTIAL_UPDATE: 'DHARMA_MARTIAL_UPDATE',
  DHARMA_ATTACK_START: 'DHARMA_ATTACK_START',
  /** A wave is over, or a new day has begun. */
  DHARMA_ATTACK_END: 'DHARMA_ATTACK_END',
  /** Rewards of first victories were claimed. */
  DHARMA_DRAW: 'DHARMA_DRAW',
  /** On `DharmaModule.ins.lent`: other cards stand in its slots. */
  DHARMA_MARTIAL_DEPLOY: 'DHARMA_MARTIAL_DEPLOY',
  /** On `DharmaModule.ins.lentMoves`: a lent card wears another move. */
  DHARMA_ZHAOSHI_WEAR_TAKEOFF: 'DHARMA_ZHAOSHI_WEAR_TAKEOFF',
} as const;
