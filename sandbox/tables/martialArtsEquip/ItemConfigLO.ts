import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { equipItemId as idOf } from './equips';

const way = (type: string, actionName = '前往') => ({ sort: 62, gainType: [{ type, actionName }] });
const DAILY = way('DAILY_TASK_ENTER');
const WEEKLY = way('DAILY_TASK_ENTER,WEEKLY_TASK');
const SOLD = way('MALL_ENTER', '购买');

const refines = (exp: number) => ({
  desc: `强化招式，可得${exp}点经验。`,
  useType: 'MARTIAL_ARTS_EQUIP_EXP',
  useContent: `${exp}`,
});

const helps = (percent: number) => ({
  desc: `招式升阶时放入，成功率提高${percent}%。`,
  useType: 'MARTIAL_ARTS_EQUIP_STAGE_RATE',
  useContent: `${percent / 100}`,
});

export default rows(ItemConfigLO, [
  {
    ...refines(100),
    ...way('MALL_ENTER,MALL_COPPER', '购买'),
    id: idOf('STONE'),
    name: '磨剑石',
    url: 'stone-block',
    quality: 2,
  },
  { ...refines(500), ...DAILY, id: idOf('NOTES'), name: '演武手札', url: 'tied-scroll', quality: 3 },
  { ...refines(2000), ...SOLD, id: idOf('RELIC'), name: '宗师遗刻', url: 'stone-tablet', quality: 4 },
  { ...helps(10), ...WEEKLY, id: idOf('TEA'), name: '悟道茶', url: 'teapot', quality: 2 },
  { ...helps(25), ...SOLD, id: idOf('INCENSE'), name: '凝神香', url: 'incense', quality: 3 },
  { ...helps(50), ...SOLD, id: idOf('LOTUS'), name: '七窍雪莲', url: 'ware_lotus_ice', quality: 4 },
  {
    ...DAILY,
    id: idOf('PAGE'),
    name: '招式残页',
    desc: '用于招式升阶，分解招式可得。',
    url: 'ware_page_blue_招',
    quality: 2,
  },
  {
    ...WEEKLY,
    id: idOf('ESSENCE'),
    name: '武道真解',
    desc: '用于招式升品。',
    url: 'ware_book_violet_真',
    quality: 4,
  },
]);
