import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { GemItem } from './gemstones';

const ITEMS = [
  {
    id: GemItem.STONE,
    name: '璞玉',
    desc: '未经雕琢的玉料，可刻成一级注解。',
    url: 'ware_rock_jade',
    quality: 2,
    way: 'MALL_ENTER,MALL_COPPER',
    actionName: '购买',
  },
  {
    id: GemItem.INK,
    name: '合注墨',
    desc: '将两份注解合写为一份时所用。',
    url: 'ink-swirl',
    quality: 3,
    way: 'DAILY_TASK_ENTER,WEEKLY_TASK',
  },
  {
    id: GemItem.CANDLE,
    name: '长明烛',
    desc: '秉烛冥想，可激活流派、提升感悟。',
    url: 'candle-flame',
    quality: 4,
    way: 'DAILY_TASK_ENTER',
  },
  {
    id: GemItem.WATER,
    name: '洗玉泉',
    desc: '洗去玉简上的字迹，改刻另一种注解。',
    url: 'porcelain-vase',
    quality: 4,
    way: 'DAILY_TASK_ENTER,WEEKLY_TASK',
  },
];

export default rows(
  ItemConfigLO,
  ITEMS.map(({ way, actionName = '前往', ...item }) => ({ ...item, sort: 85, gainType: [{ type: way, actionName }] })),
);
