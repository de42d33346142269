import type { Node } from '#engine/scene/Node';

/** Whether any node above this one is hidden. */
export function isFoldedAway({ parent }: Node): boolean {
  return !!parent && (!parent.visible || isFoldedAway(parent));
}
