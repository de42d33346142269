import { rows } from '#tables/core/TableWriter';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';

export default rows(
  PrivilegedSettingLO,
  [1, 2, 3, 4].map((step) => ({
    id: 7500 + step,
    type: 'HANG_REWARD',
    desc: `闯荡收获增加${2 * step}%`,
    effects: [{ type: 'HANG_REWARD', value: step / 50 }],
  })),
);
