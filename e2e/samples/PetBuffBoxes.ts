import { PetBuffBox } from '#features/pet/view/PetBuffBox';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

/** An attribute, a martial art, a free place and a locked one. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  const boxes = Array.from({ length: 4 }, (_, i) => {
    const box = createView(PetBuffBox).pos((i - 1.5) * 136, 0);
    root.addChildLast(box);
    return box;
  });
  boxes[0]?.setData({ buffId: 1, level: 2, quality: 3 });
  boxes[1]?.setData({ buffId: 2, level: 2, quality: 5 });
  boxes[2]?.setEmpty();
  boxes[3]?.setLock();
};
