/** Events of `TaskTrunkModule`. */
export const TaskTrunkMsg = {
  /** Another task is the current one, or a reward was drawn. */
  TRUNKTASK_REFENCE: 'TRUNKTASK_REFENCE',
} as const;
