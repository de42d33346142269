import type { TTFFont } from '../assets/TTFFont';
import { Renderer } from '../render/Renderer';
import { component } from '../scene/ClassRegistry';
import type { TextAlign } from './Label';

/**
 * Text with markup: `<color=#rrggbb>`, `<outline color=#rrggbb width=2>`, `<size=28>`, `<br/>`,
 * `<img src='name' width=27 height=27/>`, and `click='handler'` on any of them.
 * Text that players wrote goes through `RichText.escape` first.
 */
@component('RichText')
export class RichText extends Renderer {
  private _text = '';
  private _fontSize = 24;
  private _lineHeight = 0;
  private _maxWidth = 0;
  private _align: TextAlign = 'left';
  private _font: TTFFont | null = null;
  /** Whether marked spans take taps. */
  handleTouch = true;

  /** The text as it is, with nothing in it taken for markup. */
  static escape(text: string): string {
    return text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;');
  }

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

  /** "#rrggbb" of text without a colour of its own. */
  get fontColor(): string {
    return this.color;
  }

  set fontColor(value: string) {
    this.color = value;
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

  /** Lines are wrapped here; 0 wraps only at line breaks. */
  get maxWidth(): number {
    return this._maxWidth;
  }

  set maxWidth(value: number) {
    if (this._maxWidth === value) return;
    this._maxWidth = value;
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

  get font(): TTFFont | null {
    return this._font;
  }

  set font(value: TTFFont | null) {
    if (this._font === value) return;
    this._font = value;
    this.relayout();
  }

  protected relayout(): void {
    this.markContent();
  }
}
