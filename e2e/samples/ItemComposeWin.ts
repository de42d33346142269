import { Node } from '#engine/scene/Node';
import { BagModule } from '#model/bag/BagModule';
import type { Sample } from '../Sample';

/** Pieces of a sword, enough for three. */
export const sample: Sample = async ({ login }) => {
  await login();
  BagModule.ins.getItemByBaseID(1201)?.openUseWin(new Node());
};
