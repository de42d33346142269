import type { NodeLike } from '#engine/scene/Component';
import { toNode } from '#engine/scene/Node';
import { LayerNode } from './LayerNode';
import { LayerType, type LayerTypeValue } from './LayerType';

export function layerOf(target: NodeLike): LayerTypeValue {
  let node = toNode(target).parent;
  while (node && !(node instanceof LayerNode)) node = node.parent;
  return node instanceof LayerNode ? node.uiLayer : LayerType.UI;
}

/** The layer for a window about a tapped thing, so that nothing covers it: the thing's own, but at least `UI_UP`. */
export function layerAbove(target: NodeLike): LayerTypeValue {
  return Math.max(LayerType.UI_UP, layerOf(target)) as LayerTypeValue;
}
