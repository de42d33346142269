import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';
import { standInGemstones } from '../standInGemstones';

export const sample: Sample = async ({ root, login }) => {
  await login();
  standInGemstones();
  await TipsMgr.show(root, TipsType.MAR_GEMSTONE_TRANSFORM_VIEW, 1, () => {});
};
