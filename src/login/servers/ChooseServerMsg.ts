/** Events of the login model. */
export const ChooseServerMsg = {
  /** Another server was chosen. */
  CHOOSE_SERVER_CHANGE: 'CHOOSE_SERVER_CHANGE',
  /** A server list arrived while the player chooses. */
  INIT_SERVER_INFO: 'INIT_SERVER_INFO',
  /** The channel's login has finished. */
  SERVER_INFO_UPDATE: 'SERVER_INFO_UPDATE',
  /** The player is on the way into the server, or has not come in. */
  ENTERING_CHANGE: 'ENTERING_CHANGE',
} as const;

/** Storage key of the server that the player chose inside the game, for the next start. */
export const SELECTED_SERVER_KEY = 'selectServer_001';
