import type { NodeLike } from '#engine/scene/Component';
import { toNode } from '#engine/scene/Node';
import { LayerNode } from './LayerNode';
import { LayerType, type LayerTypeValue } from './LayerType';

/** The layer on which a node stands. */
export function layerOf(target: NodeLike): LayerTypeValue {
  let node = toNode(target).parent;
  while (node && !(node instanceof LayerNode)) node = node.parent;
  return node instanceof LayerNode ? node.uiLayer : LayerType.UI;
}

/** Where a window about the tapped thing has to open so that nothing hides it: over the ordinary windows, or higher. */
export function layerAbove(target: NodeLike): LayerTypeValue {
  return Math.max(LayerType.UI_UP, layerOf(target)) as LayerTypeValue;
}
