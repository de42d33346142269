/** Events of `TaskTrunkModule`. */
export const TaskTrunkMsg = {
  /** There is a new current task, or a reward was drawn. */
  TRUNKTASK_REFENCE: 'TRUNKTASK_REFENCE',
} as const;
