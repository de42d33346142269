/** How a gift of an activity is to be had now. */
export enum PurchaseState {
  FREE = 1,
  /** The gift is sold for currency or items. */
  COST,
  /** The gift is sold for money. */
  CHARGE,
  SOLD_OUT,
  ADVERTISEMENT,
}
