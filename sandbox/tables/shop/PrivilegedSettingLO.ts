import { rows } from '#tables/core/TableWriter';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';
import { TORCH } from '../cavern/cavern';

export default rows(PrivilegedSettingLO, [
  {
    id: 1,
    type: 'VITALITY_LIMIT',
    desc: '寻宝体力上限提高20点',
    effects: [{ type: 'VITALITY_LIMIT', target: `${TORCH}`, value: 20 }],
  },
  { id: 2, type: 'HANG_REWARD', desc: '闯荡收获增加10%', effects: [{ type: 'HANG_REWARD', value: 0.1 }] },
  {
    id: 3,
    type: 'SKIP_ADVERTISEMENT',
    desc: '领取广告奖励时免看广告',
    effects: [{ type: 'SKIP_ADVERTISEMENT', value: 1 }],
  },
]);
