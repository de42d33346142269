// Offered to servers, data and hosts: nothing in the game calls it.

import type { UITouch } from '#engine/input/UITouch';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { ChatScrollConfig } from './ChatScrollConfig';
import type { ChatScrollList } from './ChatScrollList';

/** A finger that has rested for this long flings nothing. */
const REST_MS = 100;

/** Lets a finger drag the list, and the list glide on after it. */
export class InertialScrollContainer {
  /** Units in a second. */
  private velocity = 0;
  private sample = { y: 0, time: 0 };

  constructor(private readonly container: ChatScrollList) {
    container.node.on(NodeEvent.TOUCH_START, this, this.grab);
    container.node.on(NodeEvent.TOUCH_MOVE, this, this.drag);
    container.node.on(NodeEvent.TOUCH_END, this, this.letGo);
    container.node.on(NodeEvent.TOUCH_CANCEL, this, this.letGo);
  }

  stop(): void {
    this.velocity = 0;
    App.timer.clear(this, this.glide);
  }

  private grab({ y }: UITouch): void {
    this.stop();
    this.sample = { y, time: App.timer.currTimer };
  }

  private drag({ y, deltaY }: UITouch): void {
    const time = App.timer.currTimer;
    this.container.scrollToY(this.container.offset + deltaY);
    if (time === this.sample.time) return;
    this.velocity = ((y - this.sample.y) / (time - this.sample.time)) * 1000;
    this.sample = { y, time };
  }

  private letGo(): void {
    if (App.timer.currTimer - this.sample.time < REST_MS) App.timer.frameLoop(1, this, this.glide);
  }

  private glide(): void {
    const { container } = this;
    container.offset += (this.velocity * App.timer.delta) / 1000;
    this.velocity *= ChatScrollConfig.FRICTION;
    if (container.isBottom || container.isTop || Math.abs(this.velocity) < ChatScrollConfig.MIN_STOP_SPEED) this.stop();
  }
}
