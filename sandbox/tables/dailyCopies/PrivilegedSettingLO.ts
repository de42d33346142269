import { rows } from '#tables/core/TableWriter';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';
import { WARRANT } from './copies';

export default rows(PrivilegedSettingLO, [
  {
    id: 1801,
    type: 'DAILY_SINGLE_FREE_SWEEP',
    desc: '六扇门试炼每日免费扫荡1次',
    effects: [{ type: 'DAILY_SINGLE_FREE_SWEEP', value: 1 }],
  },
  {
    id: 1802,
    type: 'DAILY_SINGLE_FREE',
    desc: '每日多得2份海捕文书',
    effects: [{ type: 'DAILY_SINGLE_FREE', target: `${WARRANT}`, value: 2 }],
  },
]);
