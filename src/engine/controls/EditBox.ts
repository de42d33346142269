import { component } from '../scene/ClassRegistry';
import { Component } from '../scene/Component';
import { Node } from '../scene/Node';
import { NodeEvent } from '../scene/NodeEvent';
import { Label } from '../text/Label';
import { ControlEvent } from './ControlEvent';

export type EditBoxKind = 'text' | 'multiline' | 'number' | 'password';

/** The host's text field, in which the player types while an edit box has the focus. */
export interface TextField {
  /** Moves the field with its edit box. Called every frame. */
  follow(): void;
  /** Called when the edit box has a new text, which may come from the field itself. */
  show(text: string): void;
  close(): void;
}

/** Distance of the text from the node's edges. */
const PADDING = 16;

/**
 * A field for the player's text. During editing an input element of the page lies over it. It raises the text events of
 * `ControlEvent` on its node.
 */
@component('EditBox')
export class EditBox extends Component {
  /** Opens the host's field over the edit box. The page sets this, or a test. */
  static openField: ((editBox: EditBox) => TextField) | null = null;

  kind: EditBoxKind = 'text';
  /** Greatest number of characters that the player can type. 0 or less means no limit. */
  maxLength = 0;
  fontSize = 24;
  fontColor = '#000000';
  placeholderColor = '#808080';
  private _string = '';
  private _placeholder = '';
  private label: Label | null = null;
  private field: TextField | null = null;

  override onEnable(): void {
    this.node.on(NodeEvent.TOUCH_END, this, this.focus);
    this.node.on(NodeEvent.SIZE_CHANGED, this, this.refresh);
    this.refresh();
  }

  override onDisable(): void {
    this.node.offAllCaller(this);
    this.blur();
  }

  override lateUpdate(): void {
    if (!this.field) return;
    // A battle or another tab may hide the box without disabling it.
    if (isShown(this.node)) this.field.follow();
    else this.blur();
  }

  get string(): string {
    return this._string;
  }
  set string(value: string) {
    const text = value === undefined || value === null ? '' : String(value);
    if (this._string === text) return;
    this._string = text;
    this.field?.show(text);
    this.refresh();
    this.node?.event(ControlEvent.TEXT_CHANGED, this);
  }

  /** The same as `string`. */
  get text(): string {
    return this.string;
  }
  set text(value: string) {
    this.string = value;
  }

  /** Shown while there is no text. */
  get placeholder(): string {
    return this._placeholder;
  }
  set placeholder(value: string) {
    this._placeholder = value;
    this.refresh();
  }

  /** Unlike in other components, this is `enabled` and not the visibility of the node. */
  override get visible(): boolean {
    return this.enabled;
  }
  override set visible(value: boolean) {
    this.enabled = value;
  }

  get isFocused(): boolean {
    return this.field !== null;
  }

  focus(): void {
    if (this.field || !EditBox.openField || !this.enabledInHierarchy) return;
    this.field = EditBox.openField(this);
    this.refresh();
    this.node.event(ControlEvent.EDITING_DID_BEGAN, this);
  }

  blur(): void {
    const { field } = this;
    if (!field) return;
    this.field = null;
    field.close();
    this.refresh();
    this.node.event(ControlEvent.EDITING_DID_ENDED, this);
  }

  /** Called when the return key is pressed in a single line. */
  confirm(): void {
    this.blur();
    this.node.event(ControlEvent.EDITING_RETURN, this);
  }

  private refresh(): void {
    if (!this.node) return;
    const label = this.label ?? this.addLabel();
    const isEmpty = this._string === '';
    const shown = this.kind === 'password' ? '●'.repeat(this._string.length) : this._string;
    label.size(Math.max(0, this.node.w - 2 * PADDING), Math.max(0, this.node.h - PADDING));
    label.pos(this.node.w * (0.5 - this.node.anchor_X), this.node.h * (0.5 - this.node.anchor_Y));
    label.fontSize = this.fontSize;
    label.fontColor = isEmpty ? this.placeholderColor : this.fontColor;
    label.valign = this.kind === 'multiline' ? 'top' : 'middle';
    label.wrap = this.kind === 'multiline';
    label.text = isEmpty ? this._placeholder : shown;
    // While the host's field is open, it shows the text.
    label.visible = !this.field;
  }

  private addLabel(): Label {
    const label = new Node('text').addComponent(Label);
    label.align = 'left';
    label.overflow = 'clamp';
    this.label = label;
    this.node.addChildLast(label);
    return label;
  }
}

function isShown(node: Node): boolean {
  for (let each: Node | null = node; each; each = each.parent) if (!each.visible) return false;
  return true;
}
