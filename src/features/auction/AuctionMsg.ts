/** What `AuctionModule` tells its views. */
export enum AuctionMsg {
  /** A site has begun, or one goods has changed. */
  AUCTION_SINGLE_CHANGE = 'AUCTION_SINGLE_CHANGE',
  OnAuctionSellSuccess = 'OnAuctionSellSuccess',
  /** A site has come to another state, or has gone. */
  OnAuctionChange = 'OnAuctionChange',
  OnAuctionPriceChange = 'OnAuctionPriceChange',
}
