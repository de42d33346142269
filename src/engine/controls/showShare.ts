import { Sprite } from '../render/Sprite';
import type { Node } from '../scene/Node';

/** Has a bar inside `track` cover the given share of it, from the left. A filled sprite is cut, any other shrinks. */
export function showShare(track: Node, bar: Node, share: number): void {
  const sprite = bar.getComponent(Sprite);
  if (sprite?.type === 'filled') {
    sprite.fillRange = share;
    return;
  }
  bar.w = track.w * share;
  bar.x = -track.w * track.anchor_X + bar.w * bar.anchor_X;
}
