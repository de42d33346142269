/** What the player's model announces. */
export const PlayerMsg = {
  PLAYER_LEVEL_CHANGE: 'PLAYER_LEVEL_CHANGE',
  PLAYER_EXP_CHANGE: 'PLAYER_EXP_CHANGE',
  PLAYER_FIGHT_CHANGE: 'PLAYER_FIGHT_CHANGE',
  /** The player's role, or the dress that they wear or own, has changed. */
  PLAYER_FIGURE_CHANGE: 'PLAYER_FIGURE_CHANGE',
  PLAYER_NAME_CHANGE: 'PLAYER_NAME_CHANGE',
  PLAYER_INFO_CHANGE: 'PLAYER_INFO_CHANGE',
  MINI_REWARD: 'MINI_REWARD',
} as const;
