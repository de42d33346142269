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
const DEGREES = Math.PI / 180;

/** Whether a point of the node's own space lies inside its rectangle. */
export function isInside(node: Node, x: number, y: number): boolean {
  const left = -node.w * node.anchor_X;
  const bottom = -node.h * node.anchor_Y;
  return x >= left && x <= left + node.w && y >= bottom && y <= bottom + node.h;
}

export function hitsNode(node: Node, world: Point): boolean {
  const local = node.worldToLocal({ x: world.x, y: world.y });
  return isInside(node, local.x, local.y);
}

export function listensToTouches(node: Node): boolean {
  for (const type of TOUCH_TYPES) if (node.hasListener(type)) return true;
  return false;
}

/**
 * Adds to `found` every node that listens to touches and lies under the point, the topmost first.
 * What is hidden, transparent, paused or cut off by a mask takes no touches, nor does anything below it.
 */
export function collectHits(node: Node, x: number, y: number, layers: number, found: Node[]): void {
  if (!node.visible || node.alpha === 0 || node.isTouchPaused || node.scaleX === 0 || node.scaleY === 0) return;
  const fromX = x - node.x;
  const fromY = y - node.y;
  let localX = fromX;
  let localY = fromY;
  if (node.angle !== 0) {
    const cos = Math.cos(node.angle * DEGREES);
    const sin = Math.sin(node.angle * DEGREES);
    localX = fromX * cos + fromY * sin;
    localY = fromY * cos - fromX * sin;
  }
  localX /= node.scaleX;
  localY /= node.scaleY;
  if (node.clipsChildren && !isInside(node, localX, localY)) return;
  for (let i = node.children.length - 1; i >= 0; i--) {
    collectHits(node.children[i] as Node, localX, localY, layers, found);
  }
  if ((node.layer & layers) !== 0 && listensToTouches(node) && isInside(node, localX, localY)) found.push(node);
}
