import { signsOf } from '#framework/core/signsOf';
import type { SpriteFrame } from '../assets/SpriteFrame';
import { UITouch } from '../input/UITouch';
import { parseColor } from '../render/color';
import type { DrawList } from '../render/DrawList';
import { component } from '../scene/ClassRegistry';
import { NodeEvent } from '../scene/NodeEvent';
import { escapeMarkup, type MarkupElement, type MarkupStyle, parseMarkup } from './parseMarkup';
import type { InlineImage, TextItem, TextStyle } from './TextBlock';
import { TextFonts } from './TextFonts';
import { isHeavy, LINE_SPACING, TextRenderer } from './TextRenderer';

/**
 * Text with markup: `<color=#rrggbb>`, `<outline color=#rrggbb width=2>`, `<size=28>`, `<b>`, `<u>`, `<br/>`,
 * `<img src='name' width=27 height=27/>`, and `click='handler'` on any of them, or on `<on>` alone.
 * Text that players wrote goes through `RichText.escape` first. A picture without a size of its own adds
 * to the node's when it is loaded.
 */
@component('RichText')
export class RichText extends TextRenderer {
  /** Loads the picture of an `<img>` by its name. It may take as long as `isWanted` is true. The loader sets this. */
  static loadImage: ((name: string, isWanted: () => boolean) => Promise<SpriteFrame | null>) | null = null;

  /** Called with the name in the click attribute of the part that was tapped. */
  onSpanClick: ((handler: string, param: string) => void) | null = null;
  private _maxWidth = 0;
  private _handleTouch = false;
  private elements: MarkupElement[] = [];
  /** Pictures from the loader, by their names, which have to be given back. Null while one is loading. */
  private frames = new Map<string, SpriteFrame | null>();

  /** Escapes a text, so that nothing in it is read as markup. */
  static escape(text: string): string {
    return escapeMarkup(text);
  }

  override onNXDestroy(): void {
    this.releaseFrames();
  }

  /** The width at which lines are wrapped. With 0 there are only the text's own line breaks. */
  get maxWidth(): number {
    return this._maxWidth;
  }

  set maxWidth(value: number) {
    if (this._maxWidth === value) return;
    this._maxWidth = value;
    this.relayout();
  }

  /** Whether taps on parts with a click attribute call `onSpanClick`. */
  get handleTouch(): boolean {
    return this._handleTouch;
  }

  set handleTouch(value: boolean) {
    if (this._handleTouch === value) return;
    this._handleTouch = value;
    if (value) this.node.on(NodeEvent.TOUCH_END, this, this.onTouchEnd);
    else this.node.off(NodeEvent.TOUCH_END, this, this.onTouchEnd);
  }

  override paint(list: DrawList): void {
    const { node } = this;
    if (this.fontsVersion !== TextFonts.version) this.relayout();
    this.block.paint(list, -node.w * node.anchor_X, node.h * (1 - node.anchor_Y), this.tint);
  }

  protected override updateText(): void {
    this.releaseFrames();
    this.render(parseMarkup(this.text));
  }

  protected override relayout(): void {
    this.render(this.elements);
  }

  /** Lays out the parsed text and gives the node its size. */
  protected render(elements: MarkupElement[]): void {
    this.elements = elements;
    if (!this.node) return;
    this.fontsVersion = TextFonts.version;
    const items: TextItem[] = [];
    for (const { text, style: markup } of elements) {
      const style = this.styleOf(markup);
      if (markup.isImage) {
        items.push({ char: '', style, image: this.imageOf(markup), advance: 0, x: 0, y: 0 });
        continue;
      }
      for (const char of signsOf(text)) if (char !== '\r') items.push({ char, style, advance: 0, x: 0, y: 0 });
    }
    this.block.layout(items, this._maxWidth, this.align);
    this.node.size(this.block.width, this.block.height);
    this.markContent();
  }

  /** The picture of an image element, if it is loaded. */
  protected frameOf(style: MarkupStyle): SpriteFrame | null {
    const name = style.src ?? '';
    if (name && !this.frames.has(name)) void this.loadFrame(name);
    return this.frames.get(name) ?? null;
  }

  private async loadFrame(name: string): Promise<void> {
    const { frames } = this;
    const isWanted = () => this.isValid && this.frames === frames;
    frames.set(name, null);
    const frame = await RichText.loadImage?.(name, isWanted);
    if (!frame) return;
    if (!isWanted()) {
      frame.release();
      return;
    }
    frames.set(name, frame);
    this.relayout();
  }

  private styleOf(markup: MarkupStyle): TextStyle {
    const size = markup.size ?? this.fontSize;
    return {
      font: TextFonts.get(this.font?.family, !!markup.isBold || isHeavy(this.font, markup.outline?.width)),
      size,
      lineHeight: this.lineHeight || Math.round(size * LINE_SPACING),
      color: markup.color ? parseColor(markup.color) : null,
      stroke: markup.outline?.width ?? 0,
      strokeColor: parseColor(markup.outline?.color ?? '#000000'),
      isUnderlined: markup.isUnderlined,
      click: markup.click,
      clickParam: markup.clickParam,
    };
  }

  private imageOf(style: MarkupStyle): InlineImage {
    const frame = this.frameOf(style);
    const align = style.imageAlign === 'top' || style.imageAlign === 'bottom' ? style.imageAlign : 'center';
    return {
      width: style.imageWidth ?? frame?.width ?? 0,
      height: style.imageHeight ?? frame?.height ?? 0,
      align,
      frame,
    };
  }

  private onTouchEnd(touch: UITouch): void {
    const { node } = this;
    const at = node.worldToLocal({ x: touch.x, y: touch.y });
    const item = this.block.itemAt(at.x + node.w * node.anchor_X, at.y - node.h * (1 - node.anchor_Y));
    // Taps beside a link go to what lies below the text.
    const { click, clickParam = '' } = item?.style ?? {};
    if (click && UITouch.takeTap(touch, this)) this.onSpanClick?.(click, clickParam);
  }

  private releaseFrames(): void {
    for (const frame of this.frames.values()) frame?.release();
    this.frames = new Map();
  }
}
