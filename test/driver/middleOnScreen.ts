import { CameraMgr } from '#engine/camera/CameraMgr';
import type { Node, Point } from '#engine/scene/Node';

/** Where a finger has to come down to hit the middle of the node, in screen units. */
export const middleOnScreen = (node: Node): Point => placeOnScreen(node, 0.5, 0.5);

/** The same for any place of the node, by its shares of width and height from the bottom left. */
export function placeOnScreen(node: Node, shareX: number, shareY: number): Point {
  const place = node.localToWorld({ x: node.w * (shareX - node.anchor_X), y: node.h * (shareY - node.anchor_Y) });
  return CameraMgr.getCamera(node.layer)?.worldToScreen(place) ?? place;
}
