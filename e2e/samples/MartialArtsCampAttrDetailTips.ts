import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, TipsType.MARTIAL_ARTS_CAMP_ATTRIBUTE_DETAIL_VIEW, MartialArtsModule.ins.mainSlot2Id[2], 1);
};
