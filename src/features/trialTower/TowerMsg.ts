/** Events of the trial tower's model. */
export const TowerMsg = {
  /** The server has told everything anew. */
  TOWER_LOGIN_UPDATE: 'TOWER_LOGIN_UPDATE',
  /** A floor is passed. */
  TOWER_LEVEL_UPDATE: 'TOWER_LEVEL_UPDATE',
  /** A box is opened. */
  TOWER_NODE_REW_UPDATE: 'TOWER_NODE_REW_UPDATE',
  /** The player has gone on to the next difficulty. */
  TOWER_DIFF_UPDATE: 'TOWER_DIFF_UPDATE',
  /** The daily reward was claimed, or waits again. */
  TOWER_SWEEP: 'TOWER_SWEEP',
} as const;
