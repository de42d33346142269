declare module '#framework/core/Listener' {
  interface EventData {
    ADD_TREASURE_BOX: number;
    EXCHANGE_TREASURE_BOX: number;
    NOTIFY_ANIMATION: [ShowRewards];
  }
}

/** What `TreasureBoxModule` tells its views. */
export enum TreasureBoxMsg {
  /** The rewards of an opening are shown. With its reply. */
  OPEN_TREASURE_BOX = 'OPEN_TREASURE_BOX',
  /** Boxes were opened. With a `ShowRewards`, for the moment at which the show wants them seen. */
  NOTIFY_ANIMATION = 'NOTIFY_ANIMATION',
  /** The score has paid for a box. With its kind. */
  EXCHANGE_TREASURE_BOX = 'EXCHANGE_TREASURE_BOX',
  AMOUNT_CHANGE = 'AMOUNT_CHANGE',
  /** Boxes were won. With their kind. */
  ADD_TREASURE_BOX = 'ADD_TREASURE_BOX',
}

/** Shows the rewards of an opening, and calls back once the player has closed them. */
export type ShowRewards = (onClosed?: () => void) => void;
