import type { Node } from '#engine/scene/Node';

/** Whether something that the node lies in is hidden. */
export function isFoldedAway({ parent }: Node): boolean {
  return !!parent && (!parent.visible || isFoldedAway(parent));
}
