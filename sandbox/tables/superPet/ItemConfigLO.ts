import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { EGGS, Item } from './beasts';

const sold = { sort: 66, gainType: [{ type: 'MALL_ENTER', actionName: '购买' }] };
const FOOD_WAYS = [
  { type: 'DAILY_TASK_ENTER', actionName: '前往' },
  { type: 'MALL_BARTER', actionName: '交换' },
  ...sold.gainType,
];

export default rows(ItemConfigLO, [
  ...EGGS.map(({ id, name, quality, emblem }) => ({
    id,
    name,
    quality,
    url: emblem,
    desc: '放入灵窝，可孵出灵宠。',
    ...sold,
  })),
  {
    id: Item.FOOD,
    name: '灵兽粮',
    quality: 2,
    url: 'meat',
    desc: '灵宠最爱的口粮，可提升其等级。',
    ...sold,
    gainType: FOOD_WAYS,
  },
  { id: Item.JADE, name: '通灵玉', quality: 4, url: 'ware_pendant_jade', desc: '为灵宠开启新的技能格。', ...sold },
  {
    id: Item.INCENSE,
    name: '引魂香',
    quality: 3,
    url: 'ware_incense_violet',
    desc: '吞噬时点燃，可指定获得的技能。',
    ...sold,
  },
]);
