import type { TTFFont } from '../assets/TTFFont';
import { Renderer } from '../render/Renderer';
import { type TextAlign, TextBlock } from './TextBlock';

/** Distance of two lines for one unit of type size. */
export const LINE_SPACING = 1.25;

/** An outline closes in on the thin lines of Chinese signs: the device's font is drawn heavier inside one. */
export const isHeavy = (font: TTFFont | null, stroke = 0): boolean => stroke > 0 && !font;

/** What plain and marked-up texts have in common. The node has its size as soon as the text is set. */
export abstract class TextRenderer extends Renderer {
  protected readonly block = new TextBlock();
  /** Of the fonts with which the text was measured; 0 before that. */
  protected fontsVersion = 0;
  private _text = '';
  private _fontSize = 24;
  private _lineHeight = 0;
  private _align: TextAlign = 'left';
  private _font: TTFFont | null = null;

  override onLoad(): void {
    // Text given before there was a node has no size yet.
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

  /** Of the longest line, which may be less than the node's. */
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

  /** "#rrggbb". Kept while the text is grey, and shown once it no longer is. */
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

  /** How lines of different width stand under each other. */
  get align(): TextAlign {
    return this._align;
  }

  set align(value: TextAlign) {
    if (this._align === value) return;
    this._align = value;
    this.relayout();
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

  /** The text changed. A subclass may show it later. */
  protected updateText(): void {
    this.relayout();
  }

  /** Measures the text anew. Done by itself whenever one of the members above changes. */
  protected abstract relayout(): void;
}
