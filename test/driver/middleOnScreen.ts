import { CameraMgr } from '#engine/camera/CameraMgr';
import type { Node, Point } from '#engine/scene/Node';

/** Where a finger has to come down to hit the middle of the node, in screen units. */
export function middleOnScreen(node: Node): Point {
  const middle = node.localToWorld({ x: node.w * (0.5 - node.anchor_X), y: node.h * (0.5 - node.anchor_Y) });
  return CameraMgr.getCamera(node.layer)?.worldToScreen(middle) ?? middle;
}
