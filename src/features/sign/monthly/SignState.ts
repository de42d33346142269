/** What a day of the calendar offers. */
export enum SignState {
  CAN_SIGN,
  /** Today, signed, and money was charged. */
  CAN_SIGN_AGAIN,
  /** Missed, and the player can pay for it. */
  CAN_RE_SIGN,
  /** All of it was taken. */
  CANNOT_SIGN,
  /** Today, signed; a charge would bring its reward once more. */
  CANNOT_AGAIN,
  CANNOT_RE_SIGN,
  FUTURE_CANNOT_RE_SIGN,
}
