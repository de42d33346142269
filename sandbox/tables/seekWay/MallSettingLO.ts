import { rows } from '#tables/core/TableWriter';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import { levelOf } from '../../functions/levels';
import { SEEK_POINTS } from './season';

export default rows(MallSettingLO, [
  {
    id: 'MALL_Seekway',
    mallType: 'MERIT',
    name: '功勋',
    uiType: 'TWO',
    scrollToUnlock: 0,
    sort: 35,
    tabName: '问道坊',
    desc: '问道所得，换取珍藏',
    icon: 'mountain-road',
    lockKey: `LEVEL_${levelOf('SEEK_WAY')}`,
    currencyTypes: [`3_${SEEK_POINTS}`],
  },
]);
