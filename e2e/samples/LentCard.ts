import { BodbidharmaTrailMarDetailScene } from '#features/bodhidharmaTrial/lent/view/BodbidharmaTrailMarDetailScene';
import type { Sample } from '../Sample';

/** The details of a lent martial art, which a long press opens. */
export const sample: Sample = async ({ login }) => {
  await login();
  BodbidharmaTrailMarDetailScene.openUI(9001);
};
