import { MartialArtsOneKeyUpStarWin } from '#features/martialArts/growth/plans/view/MartialArtsOneKeyUpStarWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  MartialArtsOneKeyUpStarWin.openUI(false);
};
