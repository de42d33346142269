import type { Prefab } from '#engine/assets/Prefab';
import type { Node } from '#engine/scene/Node';
import { isView, prefabOf } from '../layout/bind';

/** The prefab from which a view's node is copied. */
export function templateOf(node: Node): Prefab {
  for (const component of node.components) {
    const cls = component.constructor;
    if (isView(cls as never)) return prefabOf(cls as never);
  }
  throw new Error(`Node "${node.name}" can't be copied: it is no view. Give its elements a view class of their own.`);
}
