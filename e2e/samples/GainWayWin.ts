import { GainWayWin } from '#model/gainWay/view/GainWayWin';
import { RewardModel } from '#model/reward/RewardModel';
import type { Sample } from '../Sample';

/** The window that tells where there is more of a thing that is missing. */
export const sample: Sample = async ({ login }) => {
  await login();
  const parser = RewardModel.ins.getClientParser({ type: 'ITEM', code: 1103, amount: 1 }, false);
  if (parser) GainWayWin.openUI(parser);
};
