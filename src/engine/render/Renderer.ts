import { Component } from '../scene/Component';
import { parseColor } from './color';
import type { DrawList } from './DrawList';

/** Base of every component that draws its node; a node has one. */
export abstract class Renderer extends Component {
  /** By this the node knows who draws it. */
  readonly isRenderer = true;
  private _color = '#ffffff';
  private _gray = false;
  /** The colour as vertices hold it. */
  protected tint = 0xffffff;

  /** "#rrggbb", multiplied with what is drawn. */
  get color(): string {
    return this._color;
  }

  set color(value: string) {
    if (this._color === value) return;
    this._color = value;
    this.tint = parseColor(value);
    this.markContent();
  }

  /** Looks only: a grey button still takes taps. */
  override get gray(): boolean {
    return this._gray;
  }

  override set gray(value: boolean) {
    if (this._gray === value) return;
    this._gray = value;
    this.markContent();
  }

  /** Writes what is to be seen into the list, in the node's own units. Called in every frame that is drawn. */
  abstract paint(list: DrawList): void;

  /** Stops and continues drawing; the node keeps its place, its touches and its components. */
  setDisplay(on: boolean): void {
    this.enabled = on;
  }

  /** Has the drawing back-end write this component again in this frame. */
  protected markContent(): void {
    // A component made before its node is written when the node enters the scene.
    this.node?.markDirty();
  }
}
