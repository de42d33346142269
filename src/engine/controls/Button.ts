import { Component } from '../scene/Component';
import { NodeEvent } from '../scene/NodeEvent';
import { ControlEvent } from './ControlEvent';

/** Answers a finger with a small zoom and raises `ControlEvent.CLICK` on its node when it is tapped. */
export class Button extends Component {
  /** False: no zoom and no click event. Taps that a view listens to on the node itself still arrive. */
  interactable = true;
  /** The scale while a finger is down. */
  zoomScale = 0.92;

  override onEnable(): void {
    this.node.on(NodeEvent.TOUCH_END, this, this.click);
  }

  override onDisable(): void {
    this.node.off(NodeEvent.TOUCH_END, this, this.click);
  }

  /** Drops every click handler, whoever added it. */
  clearClicks(): void {
    this.node.offAll(ControlEvent.CLICK);
  }

  private click(): void {
    if (this.interactable) this.node.event(ControlEvent.CLICK, this);
  }
}
