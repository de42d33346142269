/** How a gift of an activity is to be had now. */
export enum PurchaseState {
  FREE = 1,
  /** For currency or items. */
  COST,
  /** For money. */
  CHARGE,
  SOLD_OUT,
  ADVERTISEMENT,
}
