/** What `MallModule` tells its views. */
export enum MallMsg {
  /** A purchase was made. Data: the goods' id. */
  BUY_MALL = 'BUY_MALL',
  /** Any change of a log. */
  MALL_CHANGE = 'MALL_CHANGE',
  /** A log has arrived. */
  MALL_LOG_CHANGE = 'MALL_LOG_CHANGE',
  MALL_REFRESH = 'MALL_REFRESH',
  /** A new day: all logs are forgotten, and open malls ask for theirs again. */
  MALL_ZERO_UPDATE = 'MALL_ZERO_UPDATE',
}
