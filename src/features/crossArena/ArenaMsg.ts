/** What the cross arena tells its views. */
export const ArenaMsg = {
  /** The season's record has come. */
  INFO: 'CROSS_ARENA_INFO',
  /** There are other opponents. */
  MIRRORS: 'CROSS_ARENA_MIRRORS',
  /** A battle is over. */
  FOUGHT: 'CROSS_ARENA_FOUGHT',
  /** A defeat was avenged, or the records have been seen. */
  RECORDS: 'CROSS_ARENA_RECORDS',
  DRAWN: 'CROSS_ARENA_DRAWN',
} as const;
