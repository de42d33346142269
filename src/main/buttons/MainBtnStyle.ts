export enum MainBtnStyle {
  COMMON,
  /** For the paper of the more menu. */
  MORE,
}
