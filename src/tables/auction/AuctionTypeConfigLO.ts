import { Text, table } from '../core/table';

/** Types of auctions, and the function that opens each. */
export const AuctionTypeConfigLO = table('AuctionTypeConfigLO', { id: Text, uiId: Text });
