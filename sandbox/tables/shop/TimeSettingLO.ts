import { rows } from '#tables/core/TableWriter';
import { TimeSettingLO } from '#tables/shop/TimeSettingLO';

export default rows(TimeSettingLO, [
  { id: 'GHOST_MARKET', type: 'PLA_INTERVAL', freeTimes: 2, limit: 5, segCosts: '0_1_20' },
  { id: 'CARAVAN', type: 'FIXED_TIME', refLimit: [2, 3, 0, 5], segCosts: '0_1_50' },
]);
