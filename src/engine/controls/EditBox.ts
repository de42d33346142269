import { Component } from '../scene/Component';

export type EditBoxKind = 'text' | 'multiline' | 'number' | 'password';

/** A field for the player's text. While it is edited, a real input element lies over the canvas. */
export class EditBox extends Component {
  kind: EditBoxKind = 'text';
  placeholder = '';
  /** In characters; 0 or less: no limit. */
  maxLength = 0;
  private _string = '';

  get string(): string {
    return this._string;
  }
  set string(value: string) {
    this._string = value;
  }

  get text(): string {
    return this.string;
  }
  set text(value: string) {
    this.string = value;
  }

  /** Unlike that of other components this is its `enabled`, not the node's visibility. */
  override get visible(): boolean {
    return this.enabled;
  }
  override set visible(value: boolean) {
    this.enabled = value;
  }

  get isFocused(): boolean {
    return false;
  }

  focus(): void {}

  blur(): void {}
}
