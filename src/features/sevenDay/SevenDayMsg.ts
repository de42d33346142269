/** What the seven days tell their views. It is told through `ActivityModule`, which outlives every model. */
export enum SevenDayMsg {
  BUY_GIFT = 'BUY_GIFT',
  /** A task's reward was claimed. */
  FINISH_TASK = 'FINISH_TASK',
  STAGE_REWARD = 'STAGE_REWARD',
  DAY_UPDATE = 'DAY_UPDATE',
  MONEY_CHANGE = 'MONEY_CHANGE',
}
