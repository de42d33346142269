/** What the seek-way season tells its views. */
export const SeekWayMsg = {
  /** The stage was looked at again; it may be the same. */
  UPDATE_STAGE: 'SEEK_WAY_STAGE',
  /** Score, counts or claimed rewards have changed. */
  INFO: 'SEEK_WAY_INFO',
  MIRRORS: 'SEEK_WAY_MIRRORS',
  RECORDS: 'SEEK_WAY_RECORDS',
} as const;
