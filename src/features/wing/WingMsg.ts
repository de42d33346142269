declare module '#framework/core/Listener' {
  interface EventData {
    LEVEL_SKIN: number;
    UNLOCK_SKIN: number;
  }
}

/** What the wing's model announces. A level-up is not among them: its caller gets the gain. */
export enum WingMsg {
  /** Login data have come. */
  WING_RECONNECT = 'WING_RECONNECT',
  /** Data: the skin's id. */
  UNLOCK_SKIN = 'UNLOCK_SKIN',
  /** Data: the skin's id. */
  LEVEL_SKIN = 'LEVEL_SKIN',
  CHANGE_SKIN = 'CHANGE_SKIN',
  WING_UPSTAGE = 'WING_UPSTAGE',
}
