import { MartialArtsOneKeyUpStarSummaryWin } from '#features/martialArts/growth/plans/view/MartialArtsOneKeyUpStarSummaryWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  MartialArtsOneKeyUpStarSummaryWin.openUI();
};
