import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { HomeItem, MINE, TEA_GARDEN } from './buildings';
import { CROPS, isFree, seedItemOf } from './crops';

/** Seeds are kept in jars, each with a colour of its own. */
const JARS = ['jade', 'amber', 'blue', 'wood', 'ice', 'red'];
/** Leads to the building that has to do with the item. */
const way = (baseId: number) => ({ gainType: [{ type: `INSTALLATION,${baseId}`, actionName: '前往' }] });

export default rows(ItemConfigLO, [
  {
    id: HomeItem.ORE,
    name: '赤铁矿',
    desc: '门派营造的基石，产自矿场。',
    url: 'ware_ore_red',
    quality: 2,
    sort: 70,
    ...way(MINE),
  },
  {
    id: HomeItem.TEA,
    name: '云雾茶',
    desc: '以茶换器，可添置细巧家什。',
    url: 'ware_jar_jade_茶',
    quality: 2,
    sort: 71,
    ...way(TEA_GARDEN),
  },
  ...CROPS.flatMap(({ name, quality }, index) =>
    isFree(index + 1)
      ? []
      : {
          id: seedItemOf(index + 1),
          name: `${name}种子`,
          desc: `播于灵田，可得${name}。`,
          url: `ware_jar_${JARS[index]}_${name.at(-1)}`,
          quality,
          sort: 72,
          gainType: [{ type: `${seedItemOf(index + 1)}`, actionName: '购买' }],
        },
  ),
]);
