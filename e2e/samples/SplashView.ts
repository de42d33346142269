import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { SplashView } from '#login/flow/view/SplashView';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root }) => {
  const splash = createView(SplashView);
  root.addChildLast(splash);
  // The splash picture arrives by the host's clock, so frames are played until it is there.
  while (!splash.bgImg.skin) await TimeWaitFor.WaitForFrame(1);
};
