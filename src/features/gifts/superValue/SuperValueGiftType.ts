/** The `type` of a row of `SuperValueBaseConfigLO`. */
export enum SuperValueGiftType {
  FREE,
  COMMON,
  /** Bundles common ones. */
  SPECIAL,
}
