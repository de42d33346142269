import { MartialArtsEquipRewardDetailWin } from '#model/cell/MartialArtsEquipRewardDetailWin';
import type { Sample } from '../Sample';

/** A piece that a reward shows. */
export const sample: Sample = async ({ login }) => {
  await login();
  MartialArtsEquipRewardDetailWin.openUI(342);
};
