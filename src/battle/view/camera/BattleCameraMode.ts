export enum BattleCameraMode {
  /** Between the two players; a little ahead of the attacking one while there is no other. */
  normal,
  _1V1,
  _1VN,
  /** With a player who runs in. */
  qingGong,
  /** Between two given actors or places. */
  customize,
}
