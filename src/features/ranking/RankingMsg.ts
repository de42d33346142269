/** What `RankingModule` tells its views. */
export enum RankingMsg {
  /** A page has arrived; the data is a list with its rank type. */
  UPDATE_RANKING_LIST = 'UPDATE_RANKING_LIST',
}
