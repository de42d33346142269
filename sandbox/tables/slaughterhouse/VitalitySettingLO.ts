import { rows } from '#tables/core/TableWriter';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { wayToBuy } from '../item/stamina';
import { ABATTOIR_TRY } from './slaughterhouse';

export default rows(VitalitySettingLO, [
  {
    id: ABATTOIR_TRY,
    name: '修罗令',
    desc: '持此令者，可入修罗场一战。每小时恢复一枚。',
    url: 'ware_token_violet_修',
    quality: 4,
    gainType: [wayToBuy(ABATTOIR_TRY)],
    limit: 15,
    recoveryInterval: 3600,
    dailyBuyLimit: 10,
    costItem: '0_1_50',
  },
]);
