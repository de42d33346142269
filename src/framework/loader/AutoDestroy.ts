import { Component } from '#engine/scene/Component';
import { marksOf } from './AssetMarks';

/** A component on every node that the loader creates. It tells the loader when other code destroys the node. */
export class AutoDestroy extends Component {
  /** True while the loader itself destroys the node. */
  released = false;

  override onNXDestroy(): void {
    if (!this.released && marksOf(this.node).__$nx_dynamics_node) this.node.release(true);
  }
}
