import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { BOSS_CHEST } from './bosses';

export default rows(ItemConfigLO, [
  {
    id: BOSS_CHEST,
    name: '首领宝箱',
    desc: '帮派合力击败首领后，人人可得一只。',
    url: 'ware_locked-chest_gold_首',
    quality: 5,
    gainType: [{ type: 'CORPS_BOSS', actionName: '前往' }],
  },
]);
