/** What the model of the main line announces. */
export const HangMsg = {
  /** A battle against a boss was entered. */
  ATTACK: 'ATTACK',
  /** It is over, won or lost. Data: the server's verdict, where there is one. */
  ATTACK_END: 'ATTACK_END',
  BUY_SWEEP_COUNT: 'BUY_SWEEP_COUNT',
  RECEIVE_CHAPTER_REWARD: 'RECEIVE_CHAPTER_REWARD',
  SWEEP: 'SWEEP',
  /** Data: true when the change is to be shown even if that chapter is on the screen already. */
  SWITCH_CHAPTER: 'SWITCH_CHAPTER',
  ZERO_HOUR: 'ZERO_HOUR',
} as const;
