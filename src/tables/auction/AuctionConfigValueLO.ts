import { constants, Int, Text } from '../core/table';

export const AuctionConfigValueLO = constants('AuctionConfigValueLO', {
  /** The first buy-out at a site costs this, the second twice as much. */
  BUY_OUT_THE_AUCTION_NEED: Int,
  BUY_OUT_THE_AUCTION_CONDITION_ID: Text,
});
