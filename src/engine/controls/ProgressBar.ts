import { clamp } from '#framework/core/numbers';
import { Sprite } from '../render/Sprite';
import { component } from '../scene/ClassRegistry';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { NodeEvent } from '../scene/NodeEvent';
import { showShare } from './showShare';

/** Shows a share from 0 to 1 by the length of a bar. */
@component('ProgressBar')
export class ProgressBar extends Component {
  /** The element that grows from the left. Without it, the node's own sprite is filled. */
  bar: Node | null = null;
  private _progress = 0;

  override onEnable(): void {
    this.node.on(NodeEvent.SIZE_CHANGED, this, this.refresh);
    this.refresh();
  }

  override onDisable(): void {
    this.node.off(NodeEvent.SIZE_CHANGED, this, this.refresh);
  }

  /** Values below 0 show an empty bar, those above 1 a full one. */
  get progress(): number {
    return this._progress;
  }
  set progress(value: number) {
    this._progress = value;
    this.refresh();
  }

  /** The same as `progress`. */
  get rate(): number {
    return this.progress;
  }
  set rate(value: number) {
    this.progress = value;
  }

  private refresh(): void {
    // 0 of 0 gives NaN, which counts as 0.
    const share = clamp(this._progress || 0, 0, 1);
    if (this.bar) showShare(this.node, this.bar, share);
    else {
      const sprite = this.node.getComponent(Sprite);
      if (sprite) sprite.fillRange = share;
    }
  }
}
