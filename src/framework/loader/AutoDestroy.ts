import { Component } from '#engine/scene/Component';
import { marksOf } from './AssetMarks';

/** Sits on every node that the loader makes, and tells the loader when the node is destroyed elsewhere. */
export class AutoDestroy extends Component {
  /** The loader itself is destroying the node. */
  released = false;

  override onNXDestroy(): void {
    if (!this.released && marksOf(this.node).__$nx_dynamics_node) this.node.release(true);
  }
}
