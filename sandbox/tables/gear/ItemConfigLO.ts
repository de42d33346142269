import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { SOUL_DEW, SOUL_SAND } from './souls';

const gainType = [{ type: 'EQUIPMENT', actionName: '分解' }];

export default rows(ItemConfigLO, [
  {
    id: SOUL_SAND,
    name: '淬魂砂',
    desc: '器魂散去后留下的细砂，用于强化器魂部位。',
    url: 'ware_powder_amber',
    quality: 2,
    sort: 26,
    gainType: [...gainType, { type: 'COPIES', actionName: '前往' }, { type: 'MALL_BARTER', actionName: '交换' }],
  },
  {
    id: SOUL_DEW,
    name: '涤器泉',
    desc: '山中灵泉，可洗练器魂的随机属性。',
    url: 'water-splash',
    quality: 3,
    sort: 27,
    gainType,
  },
]);
