import { RewardCell } from '#model/cell/RewardCell';
import { RewardModel } from '#model/reward/RewardModel';
import { prefabOf } from '#ui/layout/bind';
import type { Sample } from '../Sample';

/** The tip that a tap on a thing opens, beside that thing. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  const parser = RewardModel.ins.getClientParser({ type: 'ITEM', code: 1102, amount: 1 }, false);
  const node = prefabOf(RewardCell).instantiate();
  root.addChildLast(node.pos(-200, 300));
  node.getComponent(RewardCell)?.setData(parser);
  parser?.clickHandler(node);
};
