import { BlockInput } from '#engine/input/BlockInput';
import type { Node } from '#engine/scene/Node';

/** Sets whether touches stop at a node, or also reach what lies below. */
export function blockTouches(node: Node, isBlocking: boolean): void {
  const block = node.getComponent(BlockInput);
  if (isBlocking && !block) node.addComponent(BlockInput);
  if (!isBlocking) block?.destroy();
}
