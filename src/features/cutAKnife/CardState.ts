/** What the reader of a bargain's chat card can do with it. */
export enum CardState {
  CAN_HELP,
  HELPED,
  LOWEST_PRICE,
  BOUGHT,
  BARGAIN_OVER,
  CARD_EXPIRED,
}

/** The server's refusals that hold for later taps too, in the order in which a tap is tested. */
export const REFUSALS = [
  { state: CardState.BARGAIN_OVER, code: -92005, text: '砍价已过期' },
  { state: CardState.HELPED, code: -92008, text: '玩家已帮砍' },
  { state: CardState.LOWEST_PRICE, code: -92009, text: '已经最低价' },
  { state: CardState.BOUGHT, code: -92004, text: '礼包已购买' },
] as const;
