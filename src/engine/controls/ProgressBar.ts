import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';

/** Shows a share from 0 to 1 by the length of its bar. */
export class ProgressBar extends Component {
  /** The element that grows; its full size is the size that it has at first. */
  bar: Node | null = null;
  private _progress = 0;

  /** From 0 to 1; a negative value draws an empty bar, one above 1 a full one. */
  get progress(): number {
    return this._progress;
  }
  set progress(value: number) {
    this._progress = value;
  }

  get rate(): number {
    return this.progress;
  }
  set rate(value: number) {
    this.progress = value;
  }

  get barRate(): number {
    return this.progress;
  }
  set barRate(value: number) {
    this.progress = value;
  }
}
