import { PetBuffLevelConfigLO } from '#tables/pet/PetBuffLevelConfigLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, TipsType.PET_MARTIAL_ARTS_DETAIL, PetBuffLevelConfigLO.get(12));
};
