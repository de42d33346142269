import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  MartialArtsModule.ins.loginInfo.campInfoMap[1] = { baseId: 1, level: 2, campAttrInfoMap: { 1: 1, 2: 1 } };
  await TipsMgr.show(root, TipsType.MARTIAL_ARTS_CAMP_DETAIL_VIEW, 1);
};
