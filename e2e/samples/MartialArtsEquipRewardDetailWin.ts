import { MartialArtsEquipRewardDetailWin } from '#features/martialArtsEquip/view/MartialArtsEquipRewardDetailWin';
import type { Sample } from '../Sample';

/** The details of a piece of gear that a reward shows. */
export const sample: Sample = async ({ login }) => {
  await login();
  MartialArtsEquipRewardDetailWin.openUI(342);
};
