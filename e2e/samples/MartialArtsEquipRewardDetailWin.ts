import { MartialArtsEquipRewardDetailWin } from '#features/martialArtsEquip/view/MartialArtsEquipRewardDetailWin';
import type { Sample } from '../Sample';

/** A piece that a reward shows. */
export const sample: Sample = async ({ login }) => {
  await login();
  MartialArtsEquipRewardDetailWin.openUI(342);
};
