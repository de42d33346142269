/** Events of `LoginModel`. */
export const ChooseServerMsg = {
  /** Another server was chosen. */
  CHOOSE_SERVER_CHANGE: 'CHOOSE_SERVER_CHANGE',
  /** A new server list arrived while the player was choosing. */
  INIT_SERVER_INFO: 'INIT_SERVER_INFO',
  /** The channel's login has finished. */
  SERVER_INFO_UPDATE: 'SERVER_INFO_UPDATE',
  /** The player began to enter the server, or could not enter it. */
  ENTERING_CHANGE: 'ENTERING_CHANGE',
} as const;

/** Storage key of the server that the player chose inside the game, for the next start. */
export const SELECTED_SERVER_KEY = 'selectServer_001';
