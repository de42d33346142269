import type { TTFFont } from '../assets/TTFFont';
import { Renderer } from '../render/Renderer';
import { type TextAlign, TextBlock } from './TextBlock';

/** Distance between two lines, in multiples of the type size. */
export const LINE_SPACING = 1.25;

/** Whether the device's font has to be bold, as an outline covers a part of the thin lines of Chinese characters. */
export const isHeavy = (font: TTFFont | null, stroke = 0): boolean => stroke > 0 && !font;

/** Base of labels and rich texts. The node has its size as soon as the text is set. */
export abstract class TextRenderer extends Renderer {
  protected readonly block = new TextBlock();
  /** The version of the fonts with which the text was measured. 0 before that. */
  protected fontsVersion = 0;
  private _text = '';
  private _fontSize = 24;
  private _lineHeight = 0;
  private _align: TextAlign = 'left';
  private _font: TTFFont | null = null;

  override onLoad(): void {
    // A text that was set before there was a node has no size yet.
    if (this.fontsVersion === 0 && this._text) this.updateText();
  }

  get text(): string {
    return this._text;
  }

  set text(value: string) {
    const text = value === undefined || value === null ? '' : String(value);
    if (this._text === text) return;
    this._text = text;
    this.updateText();
  }

  /** Width of the longest line, which may be less than the node's. */
  get textWidth(): number {
    return this.block.width;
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

  /** "#rrggbb". While the text is grey, the colour is kept for later. */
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

  /** Distance between two lines. With 0 it depends on the font size. */
  get lineHeight(): number {
    return this._lineHeight;
  }

  set lineHeight(value: number) {
    if (this._lineHeight === value) return;
    this._lineHeight = value;
    this.relayout();
  }

  /** The alignment of lines with different widths. */
  get align(): TextAlign {
    return this._align;
  }

  set align(value: TextAlign) {
    if (this._align === value) return;
    this._align = value;
    this.relayout();
  }

  /** Null for the device's own font. */
  get font(): TTFFont | null {
    return this._font;
  }

  set font(value: TTFFont | null) {
    if (this._font === value) return;
    this._font = value;
    this.relayout();
  }

  /** Called when the text has changed. A subclass may show it later. */
  protected updateText(): void {
    this.relayout();
  }

  /** Measures the text again. Called automatically when one of the members above changes. */
  protected abstract relayout(): void;
}
