import { rows } from '#tables/core/TableWriter';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { wayToBuy } from '../item/stamina';
import { COURAGE } from './valley';

export default rows(VitalitySettingLO, [
  {
    id: COURAGE,
    name: '胆气',
    desc: '闯百凶谷时消耗，每二十分钟恢复一点。',
    url: 'wine',
    quality: 3,
    gainType: [wayToBuy(COURAGE)],
    limit: 60,
    recoveryInterval: 1200,
    dailyBuyLimit: 60,
    costItem: '0_1_5',
  },
]);
