/** What the cross arena tells its views. */
export const ArenaMsg = {
  /** The season's record has come. */
  GET_CROSSARENA_INFO: 'GET_CROSSARENA_INFO',
  /** There are other opponents. */
  FRESH_MIRROR_ENENY: 'FRESH_MIRROR_ENENY',
  /** A battle is over. */
  ATTACK_MIRROR_ENENY: 'ATTACK_MIRROR_ENENY',
  /** A defeat was avenged. */
  CROSSARENA_REVENGE: 'CROSSARENA_REVENGE',
  /** Another player has beaten this one, or the records have been seen. */
  LOG_CHANGE: 'LOG_CHANGE',
  GET_ACHIEVE_REWARD: 'GET_ACHIEVE_REWARD',
} as const;
