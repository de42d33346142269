import { component } from '../scene/ClassRegistry';
import { Component } from '../scene/Component';
import { NodeEvent } from '../scene/NodeEvent';
import type { UITouch } from './UITouch';

const TOUCHES = [NodeEvent.TOUCH_START, NodeEvent.TOUCH_MOVE, NodeEvent.TOUCH_END, NodeEvent.TOUCH_CANCEL];

/** Stops touches on its node, so that they don't reach anything below it or its parents. */
@component('BlockInput')
export class BlockInput extends Component {
  override onEnable(): void {
    for (const type of TOUCHES) this.node.on(type, this, this.stopTouch);
  }

  override onDisable(): void {
    for (const type of TOUCHES) this.node.off(type, this, this.stopTouch);
  }

  private stopTouch(touch: UITouch): void {
    touch.stopPropagation();
  }
}
