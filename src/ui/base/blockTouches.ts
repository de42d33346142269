import { BlockInput } from '#engine/input/BlockInput';
import type { Node } from '#engine/scene/Node';

/** Whether the touches on a node stay there or reach what lies beneath. */
export function blockTouches(node: Node, isBlocking: boolean): void {
  const block = node.getComponent(BlockInput);
  if (isBlocking && !block) node.addComponent(BlockInput);
  if (!isBlocking) block?.destroy();
}
