import { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';

/** Points that name no other node are in the space of this component's node. */
export class Stage extends Component {
  /** The topmost layer. */
  layer: Node | undefined;

  init(layer: Node | undefined): this {
    this.layer = layer;
    Node.services.stage = this.node;
    return this;
  }
}
