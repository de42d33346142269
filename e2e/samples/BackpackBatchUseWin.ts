import { BackpackBatchHelper } from '#model/bag/view/BackpackBatchHelper';
import type { Sample } from '../Sample';

/** Every chest of the bag is about to be opened. */
export const sample: Sample = async ({ login }) => {
  await login();
  void BackpackBatchHelper.ins.openMultiChest();
};
