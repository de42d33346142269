import { STween } from '#framework/core/STween';
import { component } from '../scene/ClassRegistry';
import { Component } from '../scene/Component';
import { NodeEvent } from '../scene/NodeEvent';
import type { Label } from '../text/Label';
import { ControlEvent } from './ControlEvent';

const ZOOM_MS = 80;

/** Shrinks a little under a finger, and raises `ControlEvent.CLICK` on its node at a tap. */
@component('Button')
export class Button extends Component {
  /** With false, the button doesn't shrink or raise the event. Handlers of views on the node still get taps. */
  interactable = true;
  /** Scale of the button under a finger. */
  zoomScale = 0.92;
  label: Label | null = null;
  private isPressed = false;
  private restX = 1;
  private restY = 1;

  // The button uses capture events, so that only views have ordinary listeners on the node.
  override onEnable(): void {
    this.node.on(NodeEvent.TOUCH_START_CAPTURE, this, this.press);
    this.node.on(NodeEvent.TOUCH_END_CAPTURE, this, this.click);
    this.node.on(NodeEvent.TOUCH_CANCEL_CAPTURE, this, this.letGo);
  }

  override onDisable(): void {
    this.node.offAllCaller(this);
    if (!this.isPressed) return;
    this.isPressed = false;
    STween.clearAll(this);
    this.node.scaleXY(this.restX, this.restY);
  }

  get text(): string {
    return this.label?.text ?? '';
  }
  set text(value: string) {
    if (this.label) this.label.text = value;
  }

  /** Makes the button and everything on it grey. It still takes taps, to tell the player what is missing. */
  override get gray(): boolean {
    return this.node.gray;
  }
  override set gray(value: boolean) {
    this.node.setGray(value);
  }

  /** How far the button is pressed down, 0 to 1. */
  get depth(): number {
    return this._depth;
  }
  set depth(value: number) {
    this._depth = value;
    const scale = 1 - (1 - this.zoomScale) * value;
    this.node.scaleXY(this.restX * scale, this.restY * scale);
  }
  private _depth = 0;

  private press(): void {
    if (!this.interactable) return;
    if (!this.isPressed && this._depth === 0) {
      this.restX = this.node.scaleX;
      this.restY = this.node.scaleY;
    }
    this.isPressed = true;
    this.zoom(1);
  }

  private letGo(): void {
    if (!this.isPressed) return;
    this.isPressed = false;
    this.zoom(0);
  }

  private click(): void {
    this.letGo();
    if (this.interactable) this.node.event(ControlEvent.CLICK, this);
  }

  private zoom(depth: number): void {
    STween.clearAll(this);
    STween.to(this as Button, { depth }, ZOOM_MS, 'quadOut');
  }
}
