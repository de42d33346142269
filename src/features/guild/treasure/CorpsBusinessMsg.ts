export enum CorpsBusinessMsg {
  /** The treasury has opened or closed, a member has bargained, or the player has bought. */
  CORP_TREASURE_UPDATE = 'CORP_TREASURE_UPDATE',
  /** A bargain has lowered the price. */
  CORP_TREASURE_PRICE_CHANGE = 'CORP_TREASURE_PRICE_CHANGE',
  /** Requests for help, or how often the player has helped. */
  ASSIST_UPDATE = 'ASSIST_UPDATE',
}
