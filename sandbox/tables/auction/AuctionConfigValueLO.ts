import { AuctionConfigValueLO } from '#tables/auction/AuctionConfigValueLO';
import { values } from '#tables/core/TableWriter';

export default values(AuctionConfigValueLO, {
  BUY_OUT_THE_AUCTION_NEED: 2000,
  BUY_OUT_THE_AUCTION_CONDITION_ID: 'LEVEL_50',
});
