import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';
import { standIn } from '../standIn';

export const sample: Sample = async ({ root, login }) => {
  await login();
  standIn('GemstoneModule', { gemstoneStyleInfo: () => ({ baseId: 1, curLevel: 2 }) });
  await TipsMgr.show(root, TipsType.MARTIAL_ARTS_STYLE_DETAIL_TIPS, 1, 1);
};
