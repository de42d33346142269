import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { daily, fromLevel, shelf } from '../shop/goods';
import { EGGS, Item } from './beasts';

const SUPPLIES = [
  ...EGGS.map(({ id, quality }) => ({ rewards: `2_${id}_1`, costs: `0_1_${20 * 3 ** (quality - 1)}`, ...daily(5) })),
  { rewards: `2_${Item.FOOD}_200`, costs: '0_1_50' },
  { rewards: `2_${Item.JADE}_1`, costs: '0_1_600' },
  { rewards: `2_${Item.INCENSE}_1`, costs: '0_1_150' },
];

export default rows(GoodsSettingLO, [
  ...shelf('MALL_SPEED_UP', 6601, [
    { rewards: '2_1701_1', costs: '0_1_5' },
    { rewards: '2_1702_1', costs: '0_1_50' },
  ]),
  ...shelf(
    'MALL_ENTER',
    6611,
    SUPPLIES.map((goods, index) => ({ ...goods, ...fromLevel(45), sort: 660 + index })),
  ),
]);
