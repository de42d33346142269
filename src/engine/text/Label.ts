import type { TTFFont } from '../assets/TTFFont';
import { Renderer } from '../render/Renderer';
import { component } from '../scene/ClassRegistry';
import { NodeEvent } from '../scene/NodeEvent';

export type TextAlign = 'left' | 'center' | 'right';
export type TextValign = 'top' | 'middle' | 'bottom';

/**
 * What becomes of text and node when they differ in size.
 * none: the node takes the size of the text. clamp: cut off at the node's edges. shrink: smaller type.
 * ellipsis: cut with three dots. resize-height: wrapped at the node's width, the node takes the height.
 */
export type TextOverflow = 'none' | 'clamp' | 'shrink' | 'ellipsis' | 'resize-height';

/** Plain text. The node has its size as soon as the text is set. */
@component('Label')
export class Label extends Renderer {
  protected _text = '';
  private _fontSize = 24;
  private _lineHeight = 0;
  private _align: TextAlign = 'left';
  private _valign: TextValign = 'top';
  private _overflow: TextOverflow = 'none';
  private _wrap = true;
  private _stroke = 0;
  private _strokeColor = '#000000';
  private _font: TTFFont | null = null;
  private _bold = false;

  get text(): string {
    return this._text;
  }

  set text(value: string) {
    const text = value === undefined || value === null ? '' : String(value);
    if (this._text === text) return;
    this._text = text;
    this.relayout();
  }

  /** The same as `text`. */
  get string(): string {
    return this.text;
  }

  set string(value: string) {
    this.text = value;
  }

  changeText(text: string): this {
    this.text = text;
    return this;
  }

  /** Calls back with the label as receiver whenever its size changes. */
  getSize(callback: (this: this) => void): this {
    this.node.on(NodeEvent.SIZE_CHANGED, this, callback);
    return this;
  }

  get fontSize(): number {
    return this._fontSize;
  }

  set fontSize(value: number) {
    if (this._fontSize === value) return;
    this._fontSize = value;
    this.relayout();
  }

  /** Distance of two lines; 0 takes what suits the font size. */
  get lineHeight(): number {
    return this._lineHeight;
  }

  set lineHeight(value: number) {
    if (this._lineHeight === value) return;
    this._lineHeight = value;
    this.relayout();
  }

  get align(): TextAlign {
    return this._align;
  }

  set align(value: TextAlign) {
    if (this._align === value) return;
    this._align = value;
    this.relayout();
  }

  get valign(): TextValign {
    return this._valign;
  }

  /** Any other word aligns to the top. */
  set valign(value: TextValign) {
    const valign = value === 'middle' || value === 'bottom' ? value : 'top';
    if (this._valign === valign) return;
    this._valign = valign;
    this.relayout();
  }

  get overflow(): TextOverflow {
    return this._overflow;
  }

  set overflow(value: TextOverflow) {
    if (this._overflow === value) return;
    this._overflow = value;
    this.relayout();
  }

  /** Whether clamp and ellipsis wrap long lines. */
  get wrap(): boolean {
    return this._wrap;
  }

  set wrap(value: boolean) {
    if (this._wrap === value) return;
    this._wrap = value;
    this.relayout();
  }

  /** "#rrggbb". Kept while the label is grey, and shown once it no longer is. */
  get fontColor(): string {
    return this.color;
  }

  set fontColor(value: string) {
    this.color = value;
  }

  /** Width of the outline; 0 draws none. */
  get stroke(): number {
    return this._stroke;
  }

  set stroke(value: number) {
    if (this._stroke === value) return;
    this._stroke = value;
    this.relayout();
  }

  get strokeColor(): string {
    return this._strokeColor;
  }

  set strokeColor(value: string) {
    if (this._strokeColor === value) return;
    this._strokeColor = value;
    this.markContent();
  }

  /** Null: the device's own font. */
  get font(): TTFFont | null {
    return this._font;
  }

  set font(value: TTFFont | null) {
    if (this._font === value) return;
    this._font = value;
    this.relayout();
  }

  get bold(): boolean {
    return this._bold;
  }

  set bold(value: boolean) {
    if (this._bold === value) return;
    this._bold = value;
    this.relayout();
  }

  protected relayout(): void {
    this.markContent();
  }
}
