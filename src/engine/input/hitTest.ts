import { boxOf } from '../scene/boxOf';
import type { Node, Point } from '../scene/Node';
import { NodeEvent } from '../scene/NodeEvent';

const TOUCH_TYPES = [
  NodeEvent.TOUCH_START,
  NodeEvent.TOUCH_MOVE,
  NodeEvent.TOUCH_END,
  NodeEvent.TOUCH_CANCEL,
  NodeEvent.TOUCH_START_CAPTURE,
  NodeEvent.TOUCH_MOVE_CAPTURE,
  NodeEvent.TOUCH_END_CAPTURE,
  NodeEvent.TOUCH_CANCEL_CAPTURE,
] as const;

/** Whether a point of the node's own space lies inside its rectangle. */
function isInside(node: Node, { x, y }: Point): boolean {
  const { left, bottom, right, top } = boxOf(node);
  return x >= left && x <= right && y >= bottom && y <= top;
}

export function hitsNode(node: Node, world: Point): boolean {
  return isInside(node, node.worldToLocal({ x: world.x, y: world.y }));
}

export function listensToTouches(node: Node): boolean {
  for (const type of TOUCH_TYPES) if (node.hasListener(type)) return true;
  return false;
}

/**
 * Adds all listening nodes at a point to `found`, the topmost first. The point is in the parent's space. Nodes that are
 * hidden, transparent, paused or cut off by a mask take no touches, nor do their children.
 */
export function collectHits(node: Node, point: Point, layers: number, found: Node[]): void {
  if (!node.visible || node.alpha === 0 || node.isTouchPaused || node.scaleX === 0 || node.scaleY === 0) return;
  const local = node.parentToLocal({ x: point.x, y: point.y });
  if (node.clipsChildren && !isInside(node, local)) return;
  for (let i = node.children.length - 1; i >= 0; i--) collectHits(node.children[i], local, layers, found);
  if ((node.layer & layers) !== 0 && listensToTouches(node) && isInside(node, local)) found.push(node);
}
