import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { tokenWorth } from '../activity/tokens';
import { LUCKY_COIN } from './activities';

export default rows(ItemConfigLO, [
  {
    id: LUCKY_COIN,
    name: '鸿运铜钱',
    desc: `系着红绳的古钱，可转动一次幸运转盘。活动期间充值可得。${tokenWorth(LUCKY_COIN)}`,
    url: 'ware_two-coins_red',
    quality: 4,
    sort: 9,
    gainType: [{ type: 'CHARGE', actionName: '前往' }],
  },
]);
