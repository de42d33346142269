import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  const gear = {
    quality: 5,
    lo: { type: 1 },
    getName: () => '惊鸿剑',
    getShowImg: () => 'equip_sword',
    getEffUrl: () => 'fx_common_pzk05',
    getQuailtyLo: () => ({ name: '极品' }),
  };
  await TipsMgr.show(root, TipsType.EQUIP_EMPTY_TIPS, gear);
};
