import { EventDispatcher } from '#framework/core/EventDispatcher';
import { NodeEvent, TransformBit } from './NodeEvent';

/** Where something is in its parent, and how large. Events tell of real changes alone. */
export abstract class Placement extends EventDispatcher {
  protected _x = 0;
  protected _y = 0;
  protected _scaleX = 1;
  protected _scaleY = 1;
  protected _angle = 0;
  private _w = 0;
  private _h = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;

  get x(): number {
    return this._x;
  }
  set x(value: number) {
    this.pos(value, this._y);
  }

  get y(): number {
    return this._y;
  }
  set y(value: number) {
    this.pos(this._x, value);
  }

  pos(x: number, y: number): this {
    if (this._x === x && this._y === y) return this;
    this._x = x;
    this._y = y;
    this.moved(TransformBit.POSITION);
    return this;
  }

  /** Negative values mirror. */
  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(value: number) {
    this.scaleXY(value, this._scaleY);
  }

  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(value: number) {
    this.scaleXY(this._scaleX, value);
  }

  scaleXY(x: number, y: number): this {
    if (this._scaleX === x && this._scaleY === y) return this;
    this._scaleX = x;
    this._scaleY = y;
    this.moved(TransformBit.SCALE);
    return this;
  }

  /** Degrees, counter-clockwise. */
  get angle(): number {
    return this._angle;
  }
  set angle(value: number) {
    if (this._angle === value) return;
    this._angle = value;
    this.moved(TransformBit.ROTATION);
  }

  get w(): number {
    return this._w;
  }
  set w(value: number) {
    this.size(value, this._h);
  }

  get h(): number {
    return this._h;
  }
  set h(value: number) {
    this.size(this._w, value);
  }

  size(w: number, h: number): this {
    if (this._w === w && this._h === h) return this;
    this._w = w;
    this._h = h;
    this.markDirty();
    this.event(NodeEvent.SIZE_CHANGED);
    return this;
  }

  /** The point of the rectangle that lies at the position, 0 to 1 from the left. */
  get anchor_X(): number {
    return this._anchorX;
  }
  set anchor_X(value: number) {
    this.anchor(value, this._anchorY);
  }

  /** 0 to 1 from the bottom. */
  get anchor_Y(): number {
    return this._anchorY;
  }
  set anchor_Y(value: number) {
    this.anchor(this._anchorX, value);
  }

  anchor(x: number, y: number): this {
    if (this._anchorX === x && this._anchorY === y) return this;
    this._anchorX = x;
    this._anchorY = y;
    this.markDirty();
    this.event(NodeEvent.ANCHOR_CHANGED);
    return this;
  }

  /** Something looks different now. */
  abstract markDirty(): void;

  private moved(bits: number): void {
    this.markDirty();
    if (this.hasListener(NodeEvent.TRANSFORM_CHANGED)) this.event(NodeEvent.TRANSFORM_CHANGED, bits);
  }
}
