import { ItemGainTipsWin } from '#model/gainWay/view/ItemGainTipsWin';
import { RewardModel } from '#model/reward/RewardModel';
import type { Sample } from '../Sample';

/** A quick hint of what an item is and where there is more of it. */
export const sample: Sample = async ({ login }) => {
  await login();
  const parser = RewardModel.ins.getClientParser({ type: 'ITEM', code: 1102, amount: 1 }, false);
  if (parser) ItemGainTipsWin.openUI(parser);
};
