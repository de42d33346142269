/** What `CorpsSceretModule` tells. */
export const CorpsSecretMsg = {
  /** Another boss, or none, or other counts of the day. */
  INFO_UPDATE: 'INFO_UPDATE',
  /** Its health, and who has done how much to it. */
  HEALTH_UPDATE: 'HEALTH_UPDATE',
} as const;
