import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { STARDUST, TOKEN } from './activities';

export default rows(ItemConfigLO, [
  {
    id: TOKEN,
    name: '乾坤令',
    desc: '刻着二十八宿的玉令，嵌入盘心，斗转星移。可在乾坤宝盘中转动一次。',
    url: 'ware_trigram-compass_violet',
    quality: 5,
    sort: 13,
    gainType: [
      { type: 'UNIVERSE_PLATE_TASK', actionName: '前往' },
      { type: 'UNIVERSE_PLATE_IN_PURCHASE', actionName: '前往' },
    ],
  },
  {
    id: STARDUST,
    name: '星辰砂',
    desc: '星子坠地，碎而为砂，夜里自生微光。可在星辰阁换取珍宝。',
    url: 'ware_star-swirl_ice',
    quality: 4,
    sort: 14,
    gainType: [{ type: 'UNIVERSE_PLATE_MAIN', actionName: '前往' }],
  },
]);
