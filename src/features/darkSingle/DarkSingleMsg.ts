export const DarkSingleMsg = {
  /** Told by the drop manager: other charms are chosen. */
  REFRESH_ITEMS: 'REFRESH_ITEMS',
  /** Told by the model: an attempt is over, won or not. */
  CHALLENGE_END: 'CHALLENGE_END',
  /** Told by the model: the server has told how far the player is. */
  INFO_UPDATE: 'INFO_UPDATE',
} as const;
