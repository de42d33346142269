/** What group fighting tells its views. */
export const GroupFightingMsg = {
  /** The player's record, or the players who are worshipped. */
  MODULE_INFO: 'GROUP_FIGHTING_MODULE_INFO',
  /** A season has other times, has begun or has ended. */
  ACTIVITY_UPDATE: 'GROUP_FIGHTING_ACTIVITY_UPDATE',
  /** A battle that was watched is over. */
  ATTACK: 'GROUP_FIGHTING_ATTACK',
  /** The player's place is known. */
  GLORY_RANK: 'GROUP_FIGHTING_GLORY_RANK',
  /** The records of battles have come. */
  RECORDS: 'GROUP_FIGHTING_RECORDS',
} as const;
