import { rows } from '#tables/core/TableWriter';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import { levelOf } from '../../functions/levels';
import { PLATFORM_POINTS } from './season';

export default rows(MallSettingLO, [
  {
    id: 'MALL_FightingPlatform',
    mallType: 'MERIT',
    name: '功勋',
    uiType: 'TWO',
    scrollToUnlock: 0,
    sort: 36,
    tabName: '八荒坊',
    desc: '剑荡八荒，所得在此',
    icon: 'sword-altar',
    lockKey: `LEVEL_${levelOf('FIGHTING_PLATFORM')}`,
    currencyTypes: [`3_${PLATFORM_POINTS}`],
  },
]);
