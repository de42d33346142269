/** Events of the daily copies' model. */
export const DailySingleMsg = {
  ATTACK_FINISH: 'ATTACK_FINISH',
  SWEEP_FINISH: 'SWEEP_FINISH',
  /** The counts of the day begin anew. */
  ZERO_EVENT: 'ZERO_EVENT',
} as const;
