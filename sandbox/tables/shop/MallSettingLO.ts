import { rows } from '#tables/core/TableWriter';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import { levelOf } from '../../functions/levels';

const PURSE = ['0_0', '0_1_true'];
const market = { mallType: 'MARKET', name: '集市', uiType: 'DEFAULT', currencyTypes: PURSE };
const black = { mallType: 'BLACK', name: '黑市', uiType: 'SIX', type: 'RANDOM', currencyTypes: PURSE };
const merit = { mallType: 'MERIT', name: '功勋', uiType: 'TWO', scrollToUnlock: 0 };

export default rows(MallSettingLO, [
  { ...market, id: 'MALL_ENTER', sort: 10, tabName: '聚宝斋', desc: '奇珍异宝，元宝可得', icon: 'open-treasure-chest' },
  { ...market, id: 'MALL_COPPER', sort: 11, tabName: '杂货铺', desc: '行走江湖，样样齐备', icon: 'shop' },
  {
    ...market,
    id: 'MALL_BARTER',
    sort: 12,
    tabName: '易物摊',
    desc: '以物易物，各取所需',
    icon: 'swap-bag',
    lockKey: `LEVEL_${levelOf('MALL_ENTER')}`,
    currencyTypes: ['2_1103', '2_1001', '0_0'],
  },
  {
    ...black,
    id: 'MALL_BLACK',
    sort: 20,
    tabName: '鬼市',
    desc: '三更开张，来路莫问',
    icon: 'asian-lantern',
    lockKey: 'LEVEL_15',
    refreshTimeId: 'GHOST_MARKET',
  },
  {
    ...black,
    id: 'MALL_CARAVAN',
    sort: 21,
    tabName: '西域商队',
    desc: '驼铃一响，新货便到',
    icon: 'camel',
    lockKey: 'LEVEL_30',
    refreshTimeId: 'CARAVAN',
  },
  {
    ...merit,
    id: 'MALL_ARENA',
    sort: 30,
    tabName: '论剑坊',
    desc: '胜负换得，名剑相酬',
    icon: 'crossed-swords',
    lockKey: `LEVEL_${levelOf('ARENA_ENTER')}`,
    currencyTypes: ['3_1'],
  },
  {
    ...merit,
    id: 'MALL_CORPS',
    sort: 31,
    tabName: '帮派坊',
    desc: '有功必赏，同袍共享',
    icon: 'tattered-banner',
    lockKey: 'LEVEL_20',
    currencyTypes: ['3_3'],
  },
]);
