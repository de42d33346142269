import type { Node } from '#engine/scene/Node';
import type { Place } from '../layout/Piece';
import { image } from '../layout/pieces/image';
import type { NXImage } from './NXImage';

/** For a layout, as `lockImg`: a sign that something is locked, by default at its lower right corner. */
export const lockSign = (place: Place = { wright: -6, wbottom: -6 }) =>
  image('lock', { w: 28, h: 32, visible: false, ...place });

/** Makes something locked grey, with a golden lock. It still takes taps, to tell the player what opens it. */
export function showLock({ node, lockImg }: { node: Node; lockImg: NXImage }, isLocked: boolean): void {
  node.setGray(isLocked);
  lockImg.node.setGray(false);
  lockImg.visible = isLocked;
}
