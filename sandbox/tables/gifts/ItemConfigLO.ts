import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { tokenWorth } from '../activity/tokens';
import { JADE, PEARL } from './activities';

const gainType = [{ type: 'CHARGE', actionName: '前往' }];

export default rows(ItemConfigLO, [
  {
    id: PEARL,
    name: '南海明珠',
    desc: `夜里生光的海珠。可在限时商城兑换珍宝。${tokenWorth(PEARL)}`,
    url: 'oyster-pearl',
    quality: 4,
    sort: 7,
    gainType,
  },
  {
    id: JADE,
    name: '昆山翡翠',
    desc: '温润通透的美玉。可转动翡翠转盘。',
    url: 'emerald',
    quality: 4,
    sort: 8,
    gainType,
  },
]);
