import { Node } from '#engine/scene/Node';
import { BagModule } from '#model/bag/BagModule';
import type { Sample } from '../Sample';

/** A chest to choose from. */
export const sample: Sample = async ({ login }) => {
  await login();
  BagModule.ins.getItemByBaseID(1302)?.openUseWin(new Node());
};
