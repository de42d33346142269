import { PetBuffLevelConfigLO } from '#tables/pet/PetBuffLevelConfigLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, TipsType.PET_BUFF_TIPS, PetBuffLevelConfigLO.get(3));
};
