/** The `type` of a row of `SuperValueBaseConfigLO`. */
export enum SuperValueGiftType {
  FREE,
  COMMON,
  /** A gift that bundles common ones. */
  SPECIAL,
}
