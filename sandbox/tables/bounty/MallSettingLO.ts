import { rows } from '#tables/core/TableWriter';
import { MallSettingLO } from '#tables/shop/MallSettingLO';

export default rows(MallSettingLO, [
  {
    id: 'MALL_BOUNTY',
    mallType: 'MERIT',
    name: '功勋',
    uiType: 'TWO',
    scrollToUnlock: 0,
    sort: 33,
    tabName: '悬赏坊',
    desc: '缉凶有功，官府重酬',
    icon: 'wanted-notice',
    lockKey: 'LEVEL_88',
    currencyTypes: ['3_1'],
  },
]);
