/** Events of `DailyModule`. */
export const DailyMsg = {
  GET_DAILY_INFO: 'GET_DAILY_INFO',
  /** Rewards of tasks were drawn. */
  GET_REWARD: 'GET_REWARD',
  /** Rewards for activity points were drawn. */
  GET_ACTIVE_REWARD: 'GET_ACTIVE_REWARD',
} as const;
