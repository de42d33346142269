import { rows } from '#tables/core/TableWriter';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';

export default rows(PrivilegedSettingLO, [
  { id: 1301, type: 'PET_REFRESH', desc: '刷新15次必出高品质侠客', effects: [{ type: 'PET_REFRESH', value: 15 }] },
  {
    id: 1302,
    type: 'PET_ATTR_UP_PRE',
    desc: '主战侠客属性提高10%',
    effects: [{ type: 'PET_ATTR_UP_PRE', value: 0.1 }],
  },
]);
