// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { NodeEvent } from '#engine/scene/NodeEvent';

/** Gives its node a size that reaches to the farthest child on each axis. */
@component('AdaptiveContainerSize')
export class AdaptiveContainerSize extends Component {
  /** Whether the size is adapted whenever a child is added, removed or resized. */
  isAutoResize = false;

  override onEnable(): void {
    this.resize();
    if (!this.isAutoResize) return;
    this.node.on(NodeEvent.CHILD_ADDED, this, this.resize);
    this.node.on(NodeEvent.CHILD_REMOVED, this, this.resize);
  }

  override onDisable(): void {
    this.node.offAllCaller(this);
    for (const child of this.node.children) child.offAllCaller(this);
  }

  resize(): void {
    let width = 0;
    let height = 0;
    for (const child of this.node.children) {
      width = Math.max(width, Math.abs(child.x) + child.w + child.anchor_X * child.w);
      height = Math.max(height, Math.abs(child.y) + child.h + child.anchor_Y * child.h);
      if (this.isAutoResize) child.on(NodeEvent.SIZE_CHANGED, this, this.resize);
    }
    this.node.size(width, height);
  }
}
