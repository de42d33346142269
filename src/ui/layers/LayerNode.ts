import { Node } from '#engine/scene/Node';
import type { LayerName, LayerTypeValue } from './LayerType';

/** Contains the views of one layer. */
export class LayerNode extends Node {
  /** Marks the node as a layer. Checks whether a node is visible go up to the first node with this. */
  override readonly nx$layerName: LayerName;

  constructor(
    readonly uiLayer: LayerTypeValue,
    name: LayerName,
  ) {
    super(name);
    this.nx$layerName = name;
  }
}
