import { rows } from '#tables/core/TableWriter';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';

export default rows(PrivilegedSettingLO, [
  {
    id: 2101,
    type: 'TOWER_FREE_SWEEP',
    desc: '试炼塔每日奖励可多领1次',
    effects: [{ type: 'TOWER_FREE_SWEEP', value: 1 }],
  },
]);
