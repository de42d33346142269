import { SocialityModule } from '#features/friends/SocialityModule';
import { WorshipPlace } from '#features/ranking/view/WorshipPlace';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

const FIGURES = [1001, 1101];

/** A player who can be worshipped, one who has been, and a free place. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  const [first, second] = await SocialityModule.ins.getFriendList();
  for (const [index, friend] of [first, second, undefined].entries()) {
    const player = friend && { ...friend.data, iconOutLine: friend.data.frameId, roleId: FIGURES[index] ?? 0 };
    const place = createView(WorshipPlace);
    root.addChildLast(place.pos(200 * (index - 1), index === 0 ? 32 : 0));
    place.setRank(index + 1);
    place.setData({ player, count: 12_345 * index, canWorship: index === 0, onWorship: () => {} });
  }
};
