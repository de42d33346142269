import { clamp } from '#framework/core/numbers';
import type { UITouch } from '../input/UITouch';
import { component } from '../scene/ClassRegistry';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { NodeEvent } from '../scene/NodeEvent';
import { ControlEvent } from './ControlEvent';
import { showShare } from './showShare';

/** A handle on a track. Raises `ControlEvent.SLIDE` on its node when the player moves it. */
@component('Slider')
export class Slider extends Component {
  handle: Node | null = null;
  /** The element that fills the track up to the handle. */
  bar: Node | null = null;
  private _progress = 0;

  override onEnable(): void {
    this.node.on(NodeEvent.TOUCH_START, this, this.slide);
    this.node.on(NodeEvent.TOUCH_MOVE, this, this.slide);
    this.node.on(NodeEvent.SIZE_CHANGED, this, this.refresh);
    this.refresh();
  }

  override onDisable(): void {
    this.node.offAllCaller(this);
  }

  /** From 0 to 1. Setting it raises no event. */
  get progress(): number {
    return this._progress;
  }
  set progress(value: number) {
    this._progress = clamp(value || 0, 0, 1);
    this.refresh();
  }

  private slide(touch: UITouch): void {
    // Stopped, as a scroll view around the slider would take the finger.
    touch.stopPropagation();
    const { node } = this;
    const room = node.w - (this.handle?.w ?? 0);
    if (room <= 0) return;
    const local = node.worldToLocal(touch.getUILocation());
    this.progress = (local.x + node.w * node.anchor_X - (node.w - room) / 2) / room;
    node.event(ControlEvent.SLIDE, this);
  }

  private refresh(): void {
    const { node, handle, bar } = this;
    const half = (handle?.w ?? 0) / 2;
    const at = half + (node.w - 2 * half) * this._progress;
    if (handle) handle.x = at - node.w * node.anchor_X;
    if (bar && node.w > 0) showShare(node, bar, at / node.w);
  }
}
