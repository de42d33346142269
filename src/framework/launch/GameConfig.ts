/** The game's configuration file, "config/gameConfig.json". */
export class GameConfig {
  /** Content server for everything that is fetched after this file. */
  declare cdn?: string;
  /** Content server of clients that are newer than their channel. */
  declare shcdn?: string;
  declare dotURL?: string;
  declare dotSign?: string;
  /** In debug mode: log every request and reply. */
  declare netLog?: boolean;
  /** Milliseconds before a view that is slow to open shows that something is happening. */
  declare loadingTimeout?: number;
  /** Intranet host that has the battle server read its tables anew; a tool of the testers. */
  declare tableServiceHost?: string;
  declare maxConcurrency?: number;
  declare maxRequestsPerFrame?: number;
  declare maxRetryCount?: number;
  declare retryInterval?: number;

  constructor(data: object) {
    Object.assign(this, data);
  }
}
