import { RewardBoxPreviewWin } from '#model/bag/view/RewardBoxPreviewWin';
import { RewardModel } from '#model/reward/RewardModel';
import type { Sample } from '../Sample';

/** What a chest that isn't owned may hold. */
export const sample: Sample = async ({ login }) => {
  await login();
  const parser = RewardModel.ins.getClientParser({ type: 'ITEM', code: 1304, amount: 1 }, false);
  if (parser) RewardBoxPreviewWin.openUI(parser);
};
