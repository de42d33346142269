export const BoundaryMsg = {
  /** Of `BoundaryModule`: the player has risen. */
  BOUNDARY_UPGRADE: 'BOUNDARY_UPGRADE',
  /** Of `BoundaryModule`. */
  BOUNDARY_TASK_REWARD: 'BOUNDARY_TASK_REWARD',
  /** Of `BoundaryNetCmd`. */
  BOUNDARY_DAILY_REWARD: 'BOUNDARY_DAILY_REWARD',
} as const;
