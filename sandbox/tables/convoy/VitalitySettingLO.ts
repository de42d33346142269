import { rows } from '#tables/core/TableWriter';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { AMBUSH } from './convoys';

export default rows(VitalitySettingLO, [
  {
    id: AMBUSH,
    name: '拦路帖',
    desc: '镖路之上，先递一帖，再动手拦镖。每小时恢复一帖。',
    url: 'ware_card_red_拦',
    quality: 3,
    gainType: [{ type: 'GUARD_COMMON_GIFT', actionName: '前往' }],
    limit: 10,
    recoveryInterval: 3600,
  },
]);
