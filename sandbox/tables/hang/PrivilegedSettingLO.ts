import { rows } from '#tables/core/TableWriter';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';

export default rows(PrivilegedSettingLO, [
  { id: 35, type: 'HANG_TIME_ADD', desc: '离线收益上限增加4小时', effects: [{ type: 'HANG_TIME_ADD', value: 240 }] },
]);
