import { rows } from '#tables/core/TableWriter';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';

export default rows(PrivilegedSettingLO, [
  { id: 3901, type: 'XIA_KE_XIN_YUAN', desc: '招募侠客时可许下心愿', effects: [{ type: 'XIA_KE_XIN_YUAN', value: 1 }] },
]);
