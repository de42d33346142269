import { BodbidharmaTrailMarDetailScene } from '#features/bodhidharmaTrial/lent/view/BodbidharmaTrailMarDetailScene';
import type { Sample } from '../Sample';

/** A long press opens it. */
export const sample: Sample = async ({ login }) => {
  await login();
  BodbidharmaTrailMarDetailScene.openUI(9001);
};
