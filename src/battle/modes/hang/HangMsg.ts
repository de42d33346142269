/** The events of the main line's model. */
export const HangMsg = {
  /** Sent when a battle against a boss begins. */
  ATTACK: 'ATTACK',
  /** Sent when the battle against a boss is over. Data: the server's result, if there is one. */
  ATTACK_END: 'ATTACK_END',
  BUY_SWEEP_COUNT: 'BUY_SWEEP_COUNT',
  RECEIVE_CHAPTER_REWARD: 'RECEIVE_CHAPTER_REWARD',
  SWEEP: 'SWEEP',
  /** Data: true if the change must be shown even when that chapter is already on the screen. */
  SWITCH_CHAPTER: 'SWITCH_CHAPTER',
  ZERO_HOUR: 'ZERO_HOUR',
} as const;
