import { rows } from '#tables/core/TableWriter';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import { levelOf } from '../../functions/levels';
import { TRIAL_MALL, ZEN } from './trial';

export default rows(MallSettingLO, [
  {
    id: TRIAL_MALL,
    mallType: 'MERIT',
    name: '功勋',
    uiType: 'TWO',
    scrollToUnlock: 0,
    sort: 36,
    tabName: '达摩坊',
    desc: '面壁所悟，换取珍藏',
    icon: 'meditation',
    lockKey: `LEVEL_${levelOf('BODBIDHARMA_TRAIL')}`,
    currencyTypes: [`3_${ZEN}`],
  },
]);
