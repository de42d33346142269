import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { App } from '#framework/App';

/** The steps of a shake, by its type: in four directions, sideways, up and down. */
const OFFSETS: readonly (readonly (readonly [number, number])[])[] = [
  [
    [0, -1],
    [0, 1],
    [-1, 0],
    [1, 0],
  ],
  [
    [-1, 0],
    [1, 0],
  ],
  [
    [0, -1],
    [0, 1],
  ],
];

/** Moves its node through a list of places and back to where it was, for an icon or for the whole battle. */
@component('ShakeComp')
export class ShakeComp extends Component {
  /** x and y of each place in turn. The last one is where the node rests. */
  private readonly places: number[] = [];
  private interval = 20;
  private startTime = 0;
  private step = 0;
  private isRunning = false;
  private onEnd: (() => void) | null = null;

  /** `type` 0 shakes in four directions, 1 sideways, 2 up and down. `interval` is in milliseconds. */
  initBase(times = 5, distance = 10, type = 0, interval = 20): void {
    this.stop();
    this.interval = interval;
    const { places, node } = this;
    places.length = 0;
    for (let i = 0; i < times; i++) {
      for (const [x, y] of OFFSETS[type] ?? []) places.push(node.x + x * distance, node.y + y * distance);
    }
    places.push(node.x, node.y);
  }

  launch(onEnd: (() => void) | null = null): void {
    this.stop();
    this.onEnd = onEnd;
    this.startTime = App.timer.currTimer;
    this.step = 0;
    this.isRunning = true;
    App.timer.frameLoop(2, this, this.check);
  }

  clear(): void {
    this.stop();
    this.places.length = 0;
    this.startTime = 0;
    this.interval = 0;
  }

  dispose(): void {
    this.clear();
  }

  override onNXDestroy(): void {
    App.timer.clear(this, this.check);
  }

  /** Moves the node to the place for the present time. If a frame was long, some places are skipped. */
  private check(): void {
    const step = Math.floor((App.timer.currTimer - this.startTime) / this.interval);
    if (step <= this.step) return;
    this.step = step;
    if (step * 2 < this.places.length) this.moveTo(step);
    else this.finish();
  }

  private finish(): void {
    const { onEnd } = this;
    this.onEnd = null;
    this.stop();
    onEnd?.();
  }

  /** Stops a running shake and puts the node back where it rests. */
  private stop(): void {
    if (!this.isRunning) return;
    this.isRunning = false;
    this.step = 0;
    App.timer.clear(this, this.check);
    if (this.places.length > 0) this.moveTo(this.places.length / 2 - 1);
  }

  private moveTo(place: number): void {
    this.node.pos(this.places[place * 2], this.places[place * 2 + 1]);
  }
}
