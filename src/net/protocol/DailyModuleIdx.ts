/** Daily and weekly tasks. */
export const DailyModuleIdx = {
  MODULE: 76,

  // Requests
  GET_INFO: 1,
  DRAW_ACHIEVE_REWARD: 2,
  DRAW_SCORE_REWARD: 3,
  DRAW_WEEK_TASK_REWARD: 4,
  DRAW_WEEKLY_SCORE_REWARD: 5,

  // Pushes
  PUSH_INFO: -1,
} as const;
