import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { VOUCHER } from './prices';

export default rows(ItemConfigLO, [
  {
    id: VOUCHER,
    name: '金券',
    desc: '四海钱庄通兑的票券。购买礼包时，一张可抵一元。',
    url: 'ticket',
    quality: 4,
    sort: 6,
    gainType: [{ type: 'CHARGE', actionName: '前往' }],
  },
]);
