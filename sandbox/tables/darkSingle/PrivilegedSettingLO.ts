import { rows } from '#tables/core/TableWriter';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';

export default rows(PrivilegedSettingLO, [
  {
    id: 2801,
    type: 'DARK_SINGLE_MULTI',
    desc: '浮光掠影可选5倍掉落',
    effects: [{ type: 'DARK_SINGLE_MULTI', value: 1 }],
  },
]);
