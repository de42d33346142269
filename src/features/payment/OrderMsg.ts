declare module '#framework/core/Listener' {
  interface EventData {
    MONEY_CHANGE: number;
  }
}

/** What `OrderModule` tells. */
export enum OrderMsg {
  /** The totals have changed. Data: after a payment its amount in tenths of a yuan, otherwise none. */
  MONEY_CHANGE = 'MONEY_CHANGE',
  /** The list of first purchases has arrived. */
  FIRST_CHARGE = 'FIRST_CHARGE',
  /** An order was paid. Data: its `gameOrderId`. */
  INVITE_CHANGE_INVITE = 'MONEY_CHANGE_INVITE',
}
