export enum BattleCameraMode {
  /** Follows the middle of both players, or stays slightly ahead of the attacking one if he is alone. */
  normal,
  _1V1,
  _1VN,
  /** Follows a player who runs in. */
  qingGong,
  /** Follows the middle of two given actors or positions. */
  customize,
}
