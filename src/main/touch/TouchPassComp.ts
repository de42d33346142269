import { TouchInput } from '#engine/input/TouchInput';
import type { UITouch } from '#engine/input/UITouch';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { NodeEvent } from '#engine/scene/NodeEvent';

const PHASES = [NodeEvent.TOUCH_START, NodeEvent.TOUCH_MOVE, NodeEvent.TOUCH_END, NodeEvent.TOUCH_CANCEL];

/** Lets its node get every touch, and passes the touch on to what lies below. */
@component('TouchPassComp')
export class TouchPassComp extends Component {
  override onLoad(): void {
    for (const phase of PHASES) this.node.on(phase, this, this.pass);
    TouchInput.ins.passing.add(this.node);
  }

  private pass(touch: UITouch): void {
    touch.preventSwallow = true;
  }
}
