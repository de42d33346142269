import type { ProgressBar } from '#engine/controls/ProgressBar';
import { UITouch } from '#engine/input/UITouch';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';

/**
 * Distinguishes a tap on its node from a long press. During a long press a bar may fill, and a second event comes when
 * it is full. Neither counts as a tap on another node.
 */
@component('LongPressBtn')
export class LongPressBtn extends Component {
  /** Seconds after which a press counts as long. */
  timeToTrigger = 0.5;
  /** Further seconds until the bar is full. */
  intervalTime = 1;
  /** If the finger has moved this far, it drags and doesn't press. */
  dragDistance = 5;
  /** Visible during a long press. */
  tipsRoot: Node | null = null;
  progressTips: ProgressBar | null = null;
  onPointDown: (() => void) | null = null;
  onPointUp: (() => void) | null = null;
  onClick: (() => void) | null = null;
  onLongPressDown: (() => void) | null = null;
  onLongPressClick: (() => void) | null = null;
  isPress = false;
  isLongPress = false;
  /** Whether the present touch has been a long press. */
  hadLongPress = false;
  isMoving = false;
  pressTime = 0;
  longPressTime = 0;
  /** Every frame counts as equally long, so that a stall doesn't turn a tap into a long press. */
  readonly tempTime = 0.0167;

  override onLoad(): void {
    this.node.on(NodeEvent.TOUCH_START, this, this.touchStart);
    this.node.on(NodeEvent.TOUCH_MOVE, this, this.touchMove);
    this.node.on(NodeEvent.TOUCH_END_CAPTURE, this, this.keepLongPress);
    this.node.on(NodeEvent.TOUCH_END, this, this.touchEnd);
    this.node.on(NodeEvent.TOUCH_CANCEL, this, this.resetPress);
  }

  override onEnable(): void {
    this.resetPress();
  }

  override update(): void {
    if (!this.isPress) return;
    if (this.isMoving) {
      this.resetPress();
      return;
    }
    this.pressTime += this.tempTime;
    if (this.isLongPress) this.fill();
    else if (this.pressTime >= this.timeToTrigger) this.beginLongPress();
  }

  override onNXDestroy(): void {
    this.node.offAllCaller(this);
  }

  private beginLongPress(): void {
    this.isLongPress = this.hadLongPress = true;
    this.longPressTime = 0;
    this.onLongPressDown?.();
    if (this.tipsRoot) this.tipsRoot.visible = true;
    if (this.progressTips) this.progressTips.progress = 0;
  }

  private fill(): void {
    this.longPressTime += this.tempTime;
    if (this.progressTips) this.progressTips.progress = Math.min(1, this.longPressTime / this.intervalTime);
    if (this.longPressTime < this.intervalTime) return;
    this.onLongPressClick?.();
    this.resetPress();
  }

  private touchStart(): void {
    this.isPress = true;
    this.isLongPress = this.hadLongPress = this.isMoving = false;
    this.pressTime = 0;
    this.onPointDown?.();
  }

  private touchMove(touch: UITouch): void {
    const way = Math.max(Math.abs(touch.x - touch.startX), Math.abs(touch.y - touch.startY));
    if (way >= this.dragDistance) this.isMoving = true;
  }

  /** A long press is no tap on the nodes inside this one. */
  private keepLongPress(touch: UITouch): void {
    if (this.hadLongPress && !this.isMoving) UITouch.takeTap(touch, this);
  }

  private touchEnd(touch: unknown): void {
    this.resetPress();
    if (this.isMoving) return;
    if (!this.hadLongPress && this.onClick && UITouch.takeTap(touch, this)) this.onClick();
    this.onPointUp?.();
  }

  private resetPress(): void {
    this.isPress = this.isLongPress = false;
    if (this.tipsRoot) this.tipsRoot.visible = false;
  }
}
