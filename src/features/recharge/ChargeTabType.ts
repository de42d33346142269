/** The tabs of the recharge window. The first two are also the `type` of rows of `ChargeBaseConfigLO`. */
export enum ChargeTabType {
  DIAMOND,
  VOUCHER,
  /** The limit packages. */
  ONE,
  WHEEL,
}
