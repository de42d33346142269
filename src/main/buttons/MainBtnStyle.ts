export enum MainBtnStyle {
  COMMON,
  /** On the paper of the more menu. */
  MORE,
}
