import { AuctionTypeConfigLO } from '#tables/auction/AuctionTypeConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(AuctionTypeConfigLO, [{ id: 'FAMOUS_BOSS', uiId: 'FAMOUS_BOSS_AUCTION' }]);
