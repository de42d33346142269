import { Node } from '#engine/scene/Node';
import { BagModule } from '#model/bag/BagModule';
import type { Sample } from '../Sample';

/** Chests whose contents are left to chance. */
export const sample: Sample = async ({ login }) => {
  await login();
  BagModule.ins.getItemByBaseID(1304)?.openUseWin(new Node());
};
