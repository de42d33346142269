import { rows } from '#tables/core/TableWriter';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { COURAGE } from './valley';

export default rows(VitalitySettingLO, [
  {
    id: COURAGE,
    name: '胆气',
    desc: '闯恶人谷时消耗。',
    url: 'wine',
    quality: 3,
    limit: 60,
    recoveryInterval: 1200,
    dailyBuyLimit: 60,
    costItem: '0_1_5',
  },
]);
