import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { PlotScene } from '#main/guides/plot/PlotScene';
import type { Sample } from '../Sample';

/** The first mission's story: a bubble, and a speaker on each side. */
export const sample: Sample = async ({ login }) => {
  await login();
  void PlotScene.openUI(11, true);
  await TimeWaitFor.WaitForMS(2000);
};
