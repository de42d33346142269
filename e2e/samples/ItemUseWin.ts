import { Node } from '#engine/scene/Node';
import { BagModule } from '#model/bag/BagModule';
import type { Sample } from '../Sample';

/** A token that is used as often as the player says. */
export const sample: Sample = async ({ login }) => {
  await login();
  BagModule.ins.getItemByBaseID(1303)?.openUseWin(new Node());
};
