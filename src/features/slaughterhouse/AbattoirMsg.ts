/** What the slaughterhouse tells its views. */
export const AbattoirMsg = {
  /** Another season has begun, or the places are others. */
  CHANGE_SEASON: 'CHANGE_SEASON',
  GET_OPPONENT_INFO: 'GET_OPPONENT_INFO',
  BATTLE_END: 'BATTLE_END',
  VIEW_RECORDS: 'VIEW_RECORDS',
  /** The reward of a stage was claimed. */
  GET_PHASE_REWARD: 'GET_PHASE_REWARD',
  DRAW_TASK: 'DRAW_TASK',
} as const;
