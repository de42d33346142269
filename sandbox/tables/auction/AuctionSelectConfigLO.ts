import { AuctionSelectConfigLO } from '#tables/auction/AuctionSelectConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(AuctionSelectConfigLO, [
  { id: 'all', name: '全部' },
  { id: 'ATTENTION', name: '关注' },
  { id: 'ITEM', name: '珍宝' },
  { id: 'CURRENCY', name: '钱财' },
]);
