/** What the slaughterhouse tells its views. */
export const AbattoirMsg = {
  /** Another season, or other places. */
  INFO: 'ABATTOIR_INFO',
  OPPONENTS: 'ABATTOIR_OPPONENTS',
  BATTLE_END: 'ABATTOIR_BATTLE_END',
  RECORDS: 'ABATTOIR_RECORDS',
  /** A reward was claimed. */
  DRAWN: 'ABATTOIR_DRAWN',
} as const;
