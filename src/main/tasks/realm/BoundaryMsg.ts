export const BoundaryMsg = {
  /** Told by `BoundaryModule`: the player has reached a new realm. */
  BOUNDARY_UPGRADE: 'BOUNDARY_UPGRADE',
  /** Told by `BoundaryModule`: rewards of tasks were drawn. */
  BOUNDARY_TASK_REWARD: 'BOUNDARY_TASK_REWARD',
  /** Told by `BoundaryNetCmd`: the daily reward was drawn. */
  BOUNDARY_DAILY_REWARD: 'BOUNDARY_DAILY_REWARD',
} as const;
