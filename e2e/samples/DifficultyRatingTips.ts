import { DifficultyRatingTips } from '#features/difficultyRating/view/DifficultyRatingTips';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, DifficultyRatingTips, 'DARK_SINGLE', 5);
};
