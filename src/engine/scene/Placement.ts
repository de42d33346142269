import { EventDispatcher } from '#framework/core/EventDispatcher';
import { NodeEvent, TransformBit } from './NodeEvent';

/**
 * The numbers of a placement. Drawing reads thousands of them per frame, which leaves no garbage with objects that are
 * all alike.
 */
class Place {
  x = 0;
  y = 0;
  scaleX = 1;
  scaleY = 1;
  angle = 0;
  w = 0;
  h = 0;
  anchorX = 0.5;
  anchorY = 0.5;
  alpha = 1;
}

/** The place and size of a node in its parent. Events come only if something has really changed. */
export abstract class Placement extends EventDispatcher {
  /** Only for reading, as writing here causes no event. */
  readonly place = new Place();

  get x(): number {
    return this.place.x;
  }
  set x(value: number) {
    this.pos(value, this.place.y);
  }

  get y(): number {
    return this.place.y;
  }
  set y(value: number) {
    this.pos(this.place.x, value);
  }

  pos(x: number, y: number): this {
    if (this.place.x === x && this.place.y === y) return this;
    this.place.x = x;
    this.place.y = y;
    this.moved(TransformBit.POSITION);
    return this;
  }

  /** Negative values mirror the node. */
  get scaleX(): number {
    return this.place.scaleX;
  }
  set scaleX(value: number) {
    this.scaleXY(value, this.place.scaleY);
  }

  get scaleY(): number {
    return this.place.scaleY;
  }
  set scaleY(value: number) {
    this.scaleXY(this.place.scaleX, value);
  }

  scaleXY(x: number, y: number): this {
    if (this.place.scaleX === x && this.place.scaleY === y) return this;
    this.place.scaleX = x;
    this.place.scaleY = y;
    this.moved(TransformBit.SCALE);
    return this;
  }

  /** Degrees, counter-clockwise. */
  get angle(): number {
    return this.place.angle;
  }
  set angle(value: number) {
    if (this.place.angle === value) return;
    this.place.angle = value;
    this.moved(TransformBit.ROTATION);
  }

  get w(): number {
    return this.place.w;
  }
  set w(value: number) {
    this.size(value, this.place.h);
  }

  get h(): number {
    return this.place.h;
  }
  set h(value: number) {
    this.size(this.place.w, value);
  }

  size(w: number, h: number): this {
    if (this.place.w === w && this.place.h === h) return this;
    this.place.w = w;
    this.place.h = h;
    this.markDirty();
    this.event(NodeEvent.SIZE_CHANGED);
    return this;
  }

  /** The point of the rectangle that is at the node's position, 0 to 1 from the left. */
  get anchor_X(): number {
    return this.place.anchorX;
  }
  set anchor_X(value: number) {
    this.anchor(value, this.place.anchorY);
  }

  /** The same, 0 to 1 from the bottom. */
  get anchor_Y(): number {
    return this.place.anchorY;
  }
  set anchor_Y(value: number) {
    this.anchor(this.place.anchorX, value);
  }

  anchor(x: number, y: number): this {
    if (this.place.anchorX === x && this.place.anchorY === y) return this;
    this.place.anchorX = x;
    this.place.anchorY = y;
    this.markDirty();
    this.event(NodeEvent.ANCHOR_CHANGED);
    return this;
  }

  /** Called when something looks different. */
  abstract markDirty(): void;

  private moved(bits: number): void {
    this.markDirty();
    if (this.hasListener(NodeEvent.TRANSFORM_CHANGED)) this.event(NodeEvent.TRANSFORM_CHANGED, bits);
  }
}
