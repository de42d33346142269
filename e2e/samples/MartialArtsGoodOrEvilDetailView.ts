import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';
import { standInCamp } from '../standInCamp';

export const sample: Sample = async ({ root, login }) => {
  await login();
  standInCamp();
  await TipsMgr.show(root, TipsType.MARTIAL_ARTS_CAMP_DETAIL_VIEW, 1);
};
