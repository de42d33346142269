import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { Item } from './dungeon';

/** Runs bring the jade, and the jade that is spent on attributes brings tokens. */
const way = (type: string, actionName: string) => ({ gainType: [{ type, actionName }] });

export default rows(ItemConfigLO, [
  {
    id: Item.JADE,
    name: '秘境灵玉',
    desc: '秘境中的灵玉，可提升侠客秘境的属性。',
    url: 'ware_rupee_ice',
    quality: 3,
    ...way('PET_DUNGEON', '探索'),
  },
  {
    id: Item.TOKEN,
    name: '秘境令',
    desc: '凭此令可踏入侠客秘境一次。每日补足三枚，修炼亦有所得。',
    url: 'ware_charm_violet_秘',
    quality: 4,
    ...way('PET_DUNGEON,PET_DUNGEON_CULTIVATE', '修炼'),
  },
]);
