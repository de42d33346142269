import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { WING_FOOD, WING_SOUL, WING_STAGE_PILL } from './wings';

const common = { sort: 28, gainType: [{ type: 'MALL_ENTER', actionName: '购买' }] };

const FOOD_WAYS = [
  { type: 'DAILY_TASK_ENTER', actionName: '前往' },
  { type: 'MALL_BARTER', actionName: '交换' },
  ...common.gainType,
];

export default rows(ItemConfigLO, [
  {
    id: WING_FOOD,
    name: '朱果',
    desc: '瑞兽最爱的灵果，喂食可增长经验。',
    url: 'shiny-apple',
    quality: 2,
    ...common,
    gainType: FOOD_WAYS,
  },
  {
    id: WING_STAGE_PILL,
    name: '化形丹',
    desc: '助瑞兽脱胎换骨，用于升阶。',
    url: 'ware_pill_violet_化',
    quality: 4,
    ...common,
  },
  {
    id: WING_SOUL,
    name: '兽魂玉',
    desc: '封着一缕兽魂，用于解锁幻形与升星。',
    url: 'ware_emerald_amber',
    quality: 4,
    ...common,
  },
]);
