import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, TipsType.CUT_A_KNIFE_SEND_TIPS, { activityId: 1, isBuyGift: false, isOpen: () => true });
};
