/** The game's configuration file, "config/gameConfig.json". */
export class GameConfig {
  /** The content server for all files that are loaded after this one. */
  declare cdn?: string;
  /** The content server for clients that are newer than their channel. */
  declare shcdn?: string;
  declare dotURL?: string;
  declare dotSign?: string;
  /** Logs every request and reply in debug mode. */
  declare netLog?: boolean;
  /** Milliseconds until a view that opens slowly shows a waiting sign. */
  declare loadingTimeout?: number;
  /** A host in the local network that lets the battle server read its tables again. Testers use it. */
  declare tableServiceHost?: string;
  declare maxConcurrency?: number;
  declare maxRequestsPerFrame?: number;
  declare maxRetryCount?: number;
  declare retryInterval?: number;

  constructor(data: object) {
    Object.assign(this, data);
  }
}
