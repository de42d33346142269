import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { NodeEvent } from '#engine/scene/NodeEvent';

const PRESSED = 0.9;

/** Makes its node a little smaller while a finger is on it. */
@component('TouchScaleComp')
export class TouchScaleComp extends Component {
  private restX = 1;
  private restY = 1;

  override onEnable(): void {
    this.restX = this.node.scaleX;
    this.restY = this.node.scaleY;
    this.node.on(NodeEvent.TOUCH_START, this, this.onMouseDown);
    this.node.on(NodeEvent.TOUCH_END, this, this.onMouseOut);
    this.node.on(NodeEvent.TOUCH_CANCEL, this, this.onMouseOut);
  }

  override onDisable(): void {
    this.node.off(NodeEvent.TOUCH_START, this, this.onMouseDown);
    this.node.off(NodeEvent.TOUCH_END, this, this.onMouseOut);
    this.node.off(NodeEvent.TOUCH_CANCEL, this, this.onMouseOut);
    this.onMouseOut();
    this.restX = this.restY = 1;
  }

  onMouseDown(): void {
    this.node.scaleXY(this.restX * PRESSED, this.restY * PRESSED);
  }

  onMouseOut(): void {
    this.node.scaleXY(this.restX, this.restY);
  }
}
