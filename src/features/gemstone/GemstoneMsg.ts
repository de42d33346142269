declare module '#framework/core/Listener' {
  interface EventData {
    GEMSTONE_CARD_CHANGE: [cardId: number];
  }
}

/** What `GemstoneModule` tells its views. */
export enum GemstoneMsg {
  /** A card's slots have changed. */
  GEMSTONE_WEAR_TAKEOFF = 'GEMSTONE_WEAR_TAKEOFF',
  /** Gems were gained or used up. */
  GEMSTONE_GET_OR_RECOVER = 'GEMSTONE_GET_OR_RECOVER',
  /** The gems or the style of one card have changed. It is told at once, with the card's id. */
  GEMSTONE_CARD_CHANGE = 'GEMSTONE_CARD_CHANGE',
  GEMSTONE_STYLE_UPDATE = 'GEMSTONE_STYLE_UPDATE',
}
