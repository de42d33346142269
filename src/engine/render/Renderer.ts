import { Component } from '../scene/Component';
import { parseColor } from './color';
import type { DrawList } from './DrawList';

/** Base of every component that draws its node. A node can have only one. */
export abstract class Renderer extends Component {
  /** Lets the node recognise the component that draws it. */
  readonly isRenderer = true;
  private _color = '#ffffff';
  private _gray = false;
  /** The colour in the format of vertices. */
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

  /** Changes only the looks. A grey button still takes taps. */
  override get gray(): boolean {
    return this._gray;
  }

  override set gray(value: boolean) {
    if (this._gray === value) return;
    this._gray = value;
    this.markContent();
  }

  /** Writes everything visible into the list, in the units of the node. Called for every frame that is drawn. */
  abstract paint(list: DrawList): void;

  /** Switches drawing off and on. The node keeps its place, touches and components. */
  setDisplay(on: boolean): void {
    this.enabled = on;
  }

  /** Makes sure that this component is drawn again in this frame. */
  protected markContent(): void {
    // Without a node yet, the component is drawn when the node is added to the scene.
    this.node?.markDirty();
  }
}
