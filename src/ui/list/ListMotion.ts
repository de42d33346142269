import type { Point } from '#engine/scene/Node';
import { clamp } from '#framework/core/numbers';

/** A movement without a finger: to a target, or on with the finger's last step. */
interface Movement {
  elapsed: number;
  seconds: number;
  from: Point | null;
  to: Point | null;
}

/** The offset of a list, and its movement without a finger. It stops at both ends. */
export class ListMotion {
  readonly offset: Point = { x: 0, y: 0 };
  readonly max: Point = { x: 0, y: 0 };
  /** How far the finger's last step has moved the content. */
  readonly lastMove: Point = { x: 0, y: 0 };
  private movement: Movement | null = null;

  get isRunning(): boolean {
    return this.movement !== null;
  }

  moveBy(x: number, y: number): void {
    const { offset, max } = this;
    offset.x = clamp(offset.x + x, 0, max.x);
    offset.y = clamp(offset.y + y, 0, max.y);
  }

  /** Moves the content by a step of the finger. */
  drag(x: number, y: number): void {
    const { x: fromX, y: fromY } = this.offset;
    this.moveBy(x, y);
    this.lastMove.x = this.offset.x - fromX;
    this.lastMove.y = this.offset.y - fromY;
  }

  /** Moves to a target. With null or 0 seconds it is reached at once. */
  moveTo(target: Point, seconds: number | null): void {
    this.movement = null;
    if (seconds) this.movement = { elapsed: 0, seconds, from: { ...this.offset }, to: { ...target } };
    else Object.assign(this.offset, this.within(target));
  }

  /** Goes on with the finger's last step, and slows down. */
  fling(seconds: number): void {
    const { lastMove } = this;
    if (lastMove.x !== 0 || lastMove.y !== 0) this.movement = { elapsed: 0, seconds, from: null, to: null };
  }

  stop(): void {
    this.movement = null;
    this.forgetMove();
  }

  forgetMove(): void {
    this.lastMove.x = this.lastMove.y = 0;
  }

  step(dt: number): void {
    const { movement, offset, lastMove } = this;
    if (!movement) return;
    movement.elapsed += dt;
    const share = movement.seconds > 0 ? Math.min(1, movement.elapsed / movement.seconds) : 1;
    const { from, to } = movement;
    if (from && to) {
      // Meanwhile the list may have changed its size.
      const end = this.within(to);
      offset.x = from.x + (end.x - from.x) * share;
      offset.y = from.y + (end.y - from.y) * share;
      this.moveBy(0, 0);
    } else this.moveBy(lastMove.x * (1 - share), lastMove.y * (1 - share));
    if (share === 1) this.stop();
  }

  private within({ x, y }: Readonly<Point>): Point {
    return { x: clamp(x, 0, this.max.x), y: clamp(y, 0, this.max.y) };
  }
}
