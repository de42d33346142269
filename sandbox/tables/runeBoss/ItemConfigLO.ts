import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { RUNE_ORDER } from './bosses';

export default rows(ItemConfigLO, [
  {
    id: RUNE_ORDER,
    name: '破阵令',
    desc: '挑战符阵首领一次。',
    url: 'ware_charm_gold_破',
    quality: 4,
    gainType: [{ type: 'RUNE_BOSS', actionName: '前往' }],
  },
]);
