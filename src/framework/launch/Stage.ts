import { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';

/** The node in whose space points without a reference are given. */
export class Stage extends Component {
  /** The topmost layer. */
  layer: Node | undefined;

  init(layer: Node | undefined): this {
    this.layer = layer;
    Node.services.stage = this.node;
    return this;
  }
}
