import { rows } from '#tables/core/TableWriter';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { wayToBuy } from './stamina';

export default rows(VitalitySettingLO, [
  {
    id: 1,
    name: '精力',
    desc: '挑战秘境时消耗，每六分钟恢复一点。',
    url: 'tea',
    quality: 1,
    gainType: [wayToBuy(1)],
    limit: 120,
    recoveryInterval: 360,
    dailyBuyLimit: 60,
    costItem: '0_1_2',
  },
  {
    id: 2,
    name: '侠义',
    desc: '组队行侠时消耗，每小时恢复一点。',
    url: 'fist',
    quality: 2,
    gainType: [wayToBuy(2)],
    limit: 20,
    recoveryInterval: 3600,
    dailyBuyLimit: 5,
    costItem: '0_1_20',
  },
  {
    id: 3,
    name: '探险令',
    desc: '每日赠送，不随时间恢复。',
    url: 'compass',
    quality: 2,
    gainType: [wayToBuy(3)],
    limit: 10,
    dailyBuyLimit: 3,
    costItem: '0_1_50',
  },
]);
