import { component } from '../scene/ClassRegistry';
import { Component } from '../scene/Component';

/** Shows the children of its node only inside the node's rectangle. */
@component('Mask')
export class Mask extends Component {
  override onEnable(): void {
    this.clip(true);
  }

  override onDisable(): void {
    this.clip(false);
  }

  private clip(on: boolean): void {
    this.node.clipsChildren = on;
    this.node.markDirty();
  }
}
