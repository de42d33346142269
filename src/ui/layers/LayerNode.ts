import { Node } from '#engine/scene/Node';
import type { LayerName, LayerTypeValue } from './LayerType';

/** Holds the views of one layer. */
export class LayerNode extends Node {
  /** Whether a node is seen is asked up to the first node that bears a layer's name. */
  override readonly nx$layerName: LayerName;

  constructor(
    readonly uiLayer: LayerTypeValue,
    name: LayerName,
  ) {
    super(name);
    this.nx$layerName = name;
  }
}
