import { rows } from '#tables/core/TableWriter';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { ARENA_TRY, ARENA_TRY_GOODS } from './arena';

export default rows(VitalitySettingLO, [
  {
    id: ARENA_TRY,
    name: '论剑帖',
    desc: '向英雄擂上的高手递上一帖，便可切磋一场。每两小时恢复一帖。',
    url: 'scroll-unfurled',
    quality: 3,
    gainType: [{ type: `${ARENA_TRY_GOODS}`, actionName: '购买' }],
    limit: 10,
    recoveryInterval: 7200,
  },
]);
