import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';

/** A handle on a track. Raises `ControlEvent.SLIDE` on its node while the player moves it. */
export class Slider extends Component {
  handle: Node | null = null;
  /** The element that fills the track up to the handle. */
  bar: Node | null = null;
  private _progress = 0;

  /** From 0 to 1. Writing raises no event. */
  get progress(): number {
    return this._progress;
  }
  set progress(value: number) {
    this._progress = Math.min(1, Math.max(0, value));
  }
}
