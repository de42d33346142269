export const DarkSingleMsg = {
  /** Of the drop manager: other charms are chosen. */
  REFRESH_ITEMS: 'REFRESH_ITEMS',
  /** Of the model: an attempt is over, won or not. */
  CHALLENGE_END: 'CHALLENGE_END',
  /** Of the model: the server has told how far the player is. */
  INFO_UPDATE: 'INFO_UPDATE',
} as const;
