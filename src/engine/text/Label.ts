import { signsOf } from '#framework/core/signsOf';
import { parseColor } from '../render/color';
import type { DrawList } from '../render/DrawList';
import { component } from '../scene/ClassRegistry';
import { NodeEvent } from '../scene/NodeEvent';
import type { TextItem, TextStyle } from './TextBlock';
import { TextFonts } from './TextFonts';
import { isHeavy, LINE_SPACING, TextRenderer } from './TextRenderer';

export type TextValign = 'top' | 'middle' | 'bottom';

/**
 * What happens if text and node differ in size. none: the node gets the size of the text. clamp: text that doesn't fit
 * is left out. ellipsis: the same, with dots at the end. shrink: smaller type without wrapping. resize-height: wrapped
 * at the node's width, and the node gets the height of the text.
 */
export type TextOverflow = 'none' | 'clamp' | 'shrink' | 'ellipsis' | 'resize-height';

/** Plain text. */
@component('Label')
export class Label extends TextRenderer {
  private _valign: TextValign = 'top';
  private _overflow: TextOverflow = 'none';
  private _wrap = true;
  private _strokeColor = '#000000';
  private _bold = false;
  private readonly style: TextStyle = {
    font: TextFonts.get(null, false),
    size: 24,
    lineHeight: 0,
    color: null,
    stroke: 0,
    strokeColor: 0,
  };
  private laidOutWidth = 0;
  private laidOutHeight = 0;
  /** The height that the text has given the node. 0 until then. */
  private freeHeight = 0;

  /** Calls back with the label as `this` whenever its size changes. */
  getSize(callback: (this: this) => void): this {
    this.node.on(NodeEvent.SIZE_CHANGED, this, callback);
    return this;
  }

  get valign(): TextValign {
    return this._valign;
  }

  /** Any unknown value aligns to the top. */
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
    if (value === 'resize-height') this.node.on(NodeEvent.SIZE_CHANGED, this, this.onWidthChanged);
    else this.node.off(NodeEvent.SIZE_CHANGED, this, this.onWidthChanged);
    this.relayout();
  }

  /** Whether long lines are wrapped with `clamp` and `ellipsis`. */
  get wrap(): boolean {
    return this._wrap;
  }

  set wrap(value: boolean) {
    if (this._wrap === value) return;
    this._wrap = value;
    this.relayout();
  }

  /** Width of the outline. 0 means none. */
  get stroke(): number {
    return this.style.stroke;
  }

  set stroke(value: number) {
    if (this.style.stroke === value) return;
    this.style.stroke = value;
    this.relayout();
  }

  get strokeColor(): string {
    return this._strokeColor;
  }

  set strokeColor(value: string) {
    if (this._strokeColor === value) return;
    this._strokeColor = value;
    this.style.strokeColor = parseColor(value);
    this.markContent();
  }

  get bold(): boolean {
    return this._bold;
  }

  set bold(value: boolean) {
    if (this._bold === value) return;
    this._bold = value;
    this.relayout();
  }

  override paint(list: DrawList): void {
    const { node, block } = this;
    const hasChanged = node.w !== this.laidOutWidth || node.h !== this.laidOutHeight;
    if (hasChanged || this.fontsVersion !== TextFonts.version) this.relayout();
    const spare = node.h - block.height;
    const down = this._valign === 'top' ? 0 : this._valign === 'middle' ? spare / 2 : spare;
    block.paint(list, -node.w * node.anchor_X, node.h * (1 - node.anchor_Y) - down, this.tint);
  }

  protected override relayout(): void {
    const { node } = this;
    if (!node) return;
    this.fontsVersion = TextFonts.version;
    this.style.font = TextFonts.get(this.font?.family, this._bold || isHeavy(this.font, this.stroke));
    this.layout();
    this.laidOutWidth = node.w;
    this.laidOutHeight = node.h;
    this.markContent();
  }

  private layout(): void {
    const { node, block, align } = this;
    const items = this.itemsOf(this.text, this.fontSize);
    switch (this._overflow) {
      case 'none':
        block.layout(items, 0, align);
        node.size(block.width, block.height);
        break;
      case 'resize-height':
        block.layout(items, node.w, align, node.w);
        node.h = block.height;
        break;
      case 'shrink': {
        block.layout(items, 0, align, node.w);
        // If code has never set the node's height, it follows the text.
        if (node.h === this.freeHeight) node.h = this.freeHeight = block.height;
        const fit = Math.min(node.w / block.width, node.h / block.height);
        if (fit < 0.999) block.layout(this.itemsOf(this.text, this.fontSize * fit), 0, align, node.w);
        break;
      }
      default:
        this.layoutCut(items);
    }
  }

  /** Leaves out lines for which the node has no room. The first one always stays. */
  private layoutCut(items: TextItem[]): void {
    const { node, block, align } = this;
    const maxWidth = this._wrap ? node.w : 0;
    block.layout(items, maxWidth, 'left');
    const firstLine = items[0]?.y ?? 0;
    const isInside = (item: TextItem) =>
      item.x + item.advance <= node.w + 0.01 && (item.y === firstLine || -item.y <= node.h);
    const kept = items.filter(isInside);
    if (kept.length < items.length && this._overflow === 'ellipsis') {
      const [dots] = this.itemsOf('…', this.fontSize) as [TextItem];
      const width = dots.style.font.advance('…', dots.style.size);
      while (kept.length > 0 && endOf(kept.at(-1)) + width > node.w) kept.pop();
      kept.push(dots);
    }
    block.layout(kept, maxWidth, align, node.w);
  }

  private itemsOf(text: string, size: number): TextItem[] {
    const { style } = this;
    style.size = size;
    style.lineHeight = this.lineHeight || Math.round(size * LINE_SPACING);
    const letters = this.font?.letters ?? {};
    const items: TextItem[] = [];
    for (const char of signsOf(text)) {
      if (char !== '\r') items.push({ char: letters[char] ?? char, style, advance: 0, x: 0, y: 0 });
    }
    return items;
  }

  private onWidthChanged(): void {
    if (this.node.w !== this.laidOutWidth) this.relayout();
  }
}

function endOf(item: TextItem | undefined): number {
  return item ? item.x + item.advance : 0;
}
