import { Sprite } from '../render/Sprite';
import type { Node } from '../scene/Node';

/** Makes the bar cover this share of `track`, from the left. A filled sprite is cut, any other one is scaled. */
export function showShare(track: Node, bar: Node, share: number): void {
  const sprite = bar.getComponent(Sprite);
  if (sprite?.type === 'filled') {
    sprite.fillRange = share;
    return;
  }
  bar.w = track.w * share;
  bar.x = -track.w * track.anchor_X + bar.w * bar.anchor_X;
}
