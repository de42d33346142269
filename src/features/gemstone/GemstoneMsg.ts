/** What `GemstoneModule` tells its views. */
export enum GemstoneMsg {
  /** A card's slots have changed. */
  GEMSTONE_WEAR_TAKEOFF = 'GEMSTONE_WEAR_TAKEOFF',
  /** Gems were gained or used up. */
  GEMSTONE_GET_OR_RECOVER = 'GEMSTONE_GET_OR_RECOVER',
  GEMSTONE_STYLE_UPDATE = 'GEMSTONE_STYLE_UPDATE',
}
