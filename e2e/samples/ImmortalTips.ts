import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, TipsType.IMMORTAL_VIEW, {
    name: '青莲剑仙',
    level: 6,
    lo: { quality: 5 },
    skinLo: { squareIcon: 'role_jianxia_nan' },
    totalAttr: [
      { type: 'ATTACK', value: 1200 },
      { type: 'CRITICAL', value: 0.08 },
    ],
  });
};
