declare module '#framework/core/Listener' {
  interface EventData {
    UPDATE_RANKING_LIST: readonly string[];
  }
}

/** What `RankingModule` tells its views. */
export enum RankingMsg {
  /** A page has arrived; the data is a list with its rank type. */
  UPDATE_RANKING_LIST = 'UPDATE_RANKING_LIST',
}
