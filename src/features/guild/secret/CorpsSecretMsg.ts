/** What `CorpsSceretModule` tells. */
export const CorpsSecretMsg = {
  /** Another boss, or none, or other counts of the day. */
  INFO_UPDATE: 'INFO_UPDATE',
  /** The boss's health, and the damage of each member. */
  HEALTH_UPDATE: 'HEALTH_UPDATE',
} as const;
