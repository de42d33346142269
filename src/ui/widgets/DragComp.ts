import type { UITouch } from '#engine/input/UITouch';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { NodeEvent } from '#engine/scene/NodeEvent';

type DragHandler = ((touch: UITouch) => void) | null;

/** Lets the player drag its node. */
@component('DragComp')
export class DragComp extends Component {
  onDragStart: DragHandler = null;
  onDraging: DragHandler = null;
  onDragEnd: DragHandler = null;

  override onEnable(): void {
    this.node.on(NodeEvent.TOUCH_START, this, this.touchStart);
    this.node.on(NodeEvent.TOUCH_MOVE, this, this.touchMove);
    this.node.on(NodeEvent.TOUCH_END, this, this.touchEnd);
    this.node.on(NodeEvent.TOUCH_CANCEL, this, this.touchEnd);
  }

  override onDisable(): void {
    this.node.offAllCaller(this);
  }

  setCallback(onStart: DragHandler, onMove: DragHandler, onEnd: DragHandler, owner: unknown): void {
    const bound = (handler: DragHandler) => handler?.bind(owner) ?? null;
    this.onDragStart = bound(onStart);
    this.onDraging = bound(onMove);
    this.onDragEnd = bound(onEnd);
  }

  private touchStart(touch: UITouch): void {
    this.onDragStart?.(touch);
  }

  private touchMove(touch: UITouch): void {
    const parent = this.node.parent;
    if (parent) {
      const { x, y } = parent.worldToLocal(touch.getUILocation());
      this.node.pos(x, y);
    }
    this.onDraging?.(touch);
  }

  private touchEnd(touch: UITouch): void {
    this.onDragEnd?.(touch);
  }
}
