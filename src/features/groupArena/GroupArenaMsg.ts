/** What the group arena tells its views. */
export const GroupArenaMsg = {
  /** A new record of season and player has come. */
  INFO: 'GROUP_ARENA_INFO',
  /** Refreshes, worships, boxes: what the player may still do. */
  COUNTS: 'GROUP_ARENA_COUNTS',
  OPPONENTS: 'GROUP_ARENA_OPPONENTS',
  /** The score or the number of challenges. */
  SCORE: 'GROUP_ARENA_SCORE',
} as const;
