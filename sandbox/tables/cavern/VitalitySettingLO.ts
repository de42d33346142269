import { rows } from '#tables/core/TableWriter';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { TORCH } from './cavern';

export default rows(VitalitySettingLO, [
  {
    id: TORCH,
    name: '寻宝体力',
    desc: '在洞窟中探索时消耗，每一刻钟恢复一点。',
    url: 'torch',
    quality: 3,
    gainType: [{ type: 'CAVERN', actionName: '补充' }],
    limit: 60,
    recoveryInterval: 900,
  },
]);
