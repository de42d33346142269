import { WorshipPlace } from '#features/ranking/view/WorshipPlace';
import { CAST } from '#sandbox/cast/cast';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

/** A player who can be worshipped, one who has been, and a free place. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  const [first, second] = CAST;
  for (const [index, player] of [first, second, undefined].entries()) {
    const place = createView(WorshipPlace);
    root.addChildLast(place.pos(200 * (index - 1), index === 0 ? 32 : 0));
    place.setRank(index + 1);
    place.setData({ player: player?.baseVo, count: 12_345 * index, canWorship: index === 0, onWorship: () => {} });
  }
};
