import type { SpriteFrame } from '../assets/SpriteFrame';
import { GameScreen } from '../camera/GameScreen';
import type { DrawList } from '../render/DrawList';
import { paintSimple } from '../render/paintFrame';
import { canBreakBetween, endsClause, isSpace } from './charKinds';
import type { Glyph, GlyphFont } from './GlyphFont';
import { TextFonts } from './TextFonts';

export type TextAlign = 'left' | 'center' | 'right';

/** The looks of a part of a text. Colours are 0xbbggrr, and can change without a new layout. */
export interface TextStyle {
  font: GlyphFont;
  size: number;
  lineHeight: number;
  /** Null for the colour of the whole text. */
  color: number | null;
  stroke: number;
  strokeColor: number;
  isUnderlined?: boolean;
  /** The name of the handler for taps on this part. */
  click?: string;
  clickParam?: string;
}

export interface InlineImage {
  width: number;
  height: number;
  align: 'top' | 'center' | 'bottom';
  /** The picture. Null until it is loaded. */
  frame: SpriteFrame | null;
}

/** One character or picture. The layout sets its place: x of the pen and y of the baseline, from the top left. */
export interface TextItem {
  char: string;
  style: TextStyle;
  image?: InlineImage;
  advance: number;
  x: number;
  y: number;
  glyph?: Glyph | null;
  outline?: Glyph | null;
}

interface Line {
  start: number;
  end: number;
  width: number;
  above: number;
  below: number;
}

/** Where a block is painted, and the number of pixels per unit if characters should be on whole pixels. */
interface Pen {
  x: number;
  y: number;
  stepsX: number;
  stepsY: number;
}

const WHITE = 0xffffff;
/** The share of the type size above the baseline. */
const ASCENT = 0.88;
/** A last line that takes less of the width than this gets more words from the line before. */
const LEFTOVER = 0.2;
/** At most this share of a line may move to the next one. */
const MOST_GIVEN = 0.7;
/** Text that is enlarged at least this much is drawn with characters of twice the size. */
const ENLARGED = 1.35;

/** Characters and pictures in lines, for labels and rich texts. */
export class TextBlock {
  items: TextItem[] = [];
  width = 0;
  height = 0;
  lineCount = 0;
  private drawnVersion = 0;
  /** How much larger its characters are drawn than they are laid out. */
  private detail = 1;

  /**
   * With a `maxWidth` of 0, lines end only where the text says. They are aligned in `alignWidth`, or if that is 0, in
   * the width of the widest line.
   */
  layout(items: TextItem[], maxWidth: number, align: TextAlign, alignWidth = 0): void {
    this.items = items;
    this.drawnVersion = 0;
    this.detail = 1;
    for (const item of items) item.advance = advanceOf(item);
    const lines = breakLines(items, maxWidth);
    if (align === 'center') fillLastLines(lines, items, maxWidth);
    this.lineCount = lines.length;
    this.width = lines.reduce((widest, line) => Math.max(widest, line.width), 0);
    const room = alignWidth || this.width;
    let top = 0;
    for (const line of lines) {
      let x = align === 'left' ? 0 : align === 'center' ? (room - line.width) / 2 : room - line.width;
      for (let i = line.start; i < line.end; i++) {
        const item = items[i];
        item.x = x;
        item.y = -(top + line.above);
        x += item.advance;
      }
      top += line.above + line.below;
    }
    this.height = top;
  }

  /** `left` and `top` are the block's place in the painted node's space. */
  paint(list: DrawList, left: number, top: number, color: number): void {
    if (this.detail === 1 && list.a > GameScreen.scale * ENLARGED) {
      this.detail = 2;
      this.drawnVersion = 0;
    }
    if (this.drawnVersion !== TextFonts.version) this.drawGlyphs();
    const pen = penAt(list, left, top);
    for (const item of this.items) if (item.outline) paintGlyph(list, item, item.outline, item.style.strokeColor, pen);
    for (const item of this.items) {
      const { glyph, image, style } = item;
      const ownColor = style.color ?? color;
      if (glyph) paintGlyph(list, item, glyph, glyph.isColored ? WHITE : ownColor, pen);
      else if (image?.frame) paintImage(list, item, image, pen);
      if (style.isUnderlined) paintUnderline(list, item, ownColor, pen);
    }
  }

  /** The item at a point, measured from the block's top left corner, y up. Undefined beside the text. */
  itemAt(x: number, y: number): TextItem | undefined {
    return this.items.find((item) => {
      const height = item.image?.height ?? item.style.size;
      const below = item.style.size * (1 - ASCENT);
      return x >= item.x && x <= item.x + item.advance && y >= item.y - below && y <= item.y - below + height;
    });
  }

  private drawGlyphs(): void {
    this.drawnVersion = TextFonts.version;
    for (const item of this.items) {
      if (item.image || isSpace(item.char)) continue;
      const { font, size, stroke } = item.style;
      item.glyph = font.glyph(item.char, size, 0, this.detail);
      item.outline = stroke > 0 ? font.glyph(item.char, size, stroke, this.detail) : null;
    }
  }
}

/** The place of the pen. For upright text it is on a whole pixel, so that characters are sharp. */
function penAt(list: DrawList, left: number, top: number): Pen {
  const isUpright = list.b === 0 && list.c === 0 && list.a > 0 && list.d > 0;
  if (!isUpright) return { x: left, y: top, stepsX: 0, stepsY: 0 };
  return {
    x: (Math.round(list.a * left + list.tx) - list.tx) / list.a,
    y: (Math.round(list.d * top + list.ty) - list.ty) / list.d,
    stepsX: list.a,
    stepsY: list.d,
  };
}

function advanceOf(item: TextItem): number {
  if (item.image) return item.image.width;
  return item.char === '\n' ? 0 : item.style.font.advance(item.char, item.style.size);
}

function breakLines(items: readonly TextItem[], maxWidth: number): Line[] {
  const lines: Line[] = [];
  let start = 0;
  while (start <= items.length) {
    const end = maxWidth > 0 ? fittingEnd(items, start, maxWidth) : nextBreak(items, start);
    lines.push(measureLine(items, start, end));
    if (end >= items.length) break;
    start = end;
    if (items[end]?.char === '\n') start++;
  }
  return lines;
}

/** If a centred text ends with a very short line, moves words to it from the line before: a clause, or half of it. */
function fillLastLines(lines: Line[], items: readonly TextItem[], maxWidth: number): void {
  for (let i = 1; i < lines.length; i++) {
    const [before, last] = [lines[i - 1], lines[i]];
    const endsText = last.end >= items.length || items[last.end].char === '\n';
    if (!endsText || last.start !== before.end || last.width > maxWidth * LEFTOVER) continue;
    const breakAt = sharingBreak(items, before, maxWidth - last.width);
    if (breakAt < 0) continue;
    lines[i - 1] = measureLine(items, before.start, breakAt);
    lines[i] = measureLine(items, breakAt, last.end);
  }
}

/** Where a line can end if it gives away at most `room`: after its last punctuation, or near its middle. Else -1. */
function sharingBreak(items: readonly TextItem[], line: Line, room: number): number {
  let nearMiddle = -1;
  let given = 0;
  for (let i = line.end - 1; i > line.start; i--) {
    given += items[i].advance;
    if (given > Math.min(room, line.width * MOST_GIVEN)) break;
    if (!canBreakBetween(items[i - 1].char, items[i].char)) continue;
    if (endsClause(items[i - 1].char)) return i;
    if (given <= line.width / 2) nearMiddle = i;
  }
  return nearMiddle;
}

function nextBreak(items: readonly TextItem[], start: number): number {
  let end = start;
  while (end < items.length && items[end]?.char !== '\n') end++;
  return end;
}

/** Where the line that begins at `start` ends. It has at least one character. */
function fittingEnd(items: readonly TextItem[], start: number, maxWidth: number): number {
  let width = 0;
  let breakAt = -1;
  for (let i = start; i < items.length; i++) {
    const item = items[i];
    if (item.char === '\n') return i;
    if (i > start && canBreakBetween(items[i - 1].char, item.char)) breakAt = i;
    width += item.advance;
    // With a small tolerance, as the text must fit into a width that was measured from it.
    if (width > maxWidth + 0.01 && !isSpace(item.char) && i > start) return breakAt > start ? breakAt : i;
  }
  return items.length;
}

function measureLine(items: readonly TextItem[], start: number, end: number): Line {
  const line: Line = { start, end, width: 0, above: 0, below: 0 };
  const isWrapped = end < items.length && items[end]?.char !== '\n';
  let width = 0;
  for (let i = start; i < end; i++) {
    const item = items[i];
    width += item.advance;
    // Spaces at the end of a wrapped line don't count for its width.
    if (!isWrapped || !isSpace(item.char)) line.width = width;
    growLine(line, item);
  }
  // An empty line has the height of the text around it.
  const around = items[end] ?? items[start - 1];
  if (start === end && around) growLine(line, around);
  return line;
}

function growLine(line: Line, item: TextItem): void {
  const { size, lineHeight } = item.style;
  const above = (lineHeight - size) / 2 + size * ASCENT;
  line.above = Math.max(line.above, above);
  line.below = Math.max(line.below, lineHeight - above);
  const { image } = item;
  if (!image) return;
  const bottom = imageBottom(image, size);
  line.above = Math.max(line.above, bottom + image.height);
  line.below = Math.max(line.below, -bottom);
}

/** Distance from the baseline to the picture's lower edge. */
function imageBottom(image: InlineImage, size: number): number {
  const descent = -size * (1 - ASCENT);
  if (image.align === 'bottom') return descent;
  if (image.align === 'top') return descent + size - image.height;
  return descent + (size - image.height) / 2;
}

function paintGlyph(list: DrawList, item: TextItem, glyph: Glyph, color: number, pen: Pen): void {
  list.use(glyph.texture, color);
  list.quad(glyph, pen.x + snap(item.x, pen.stepsX), pen.y + snap(item.y, pen.stepsY));
}

function paintImage(list: DrawList, item: TextItem, image: InlineImage, pen: Pen): void {
  const { frame, width, height } = image;
  if (!frame) return;
  const left = pen.x + item.x;
  const bottom = pen.y + item.y + imageBottom(image, item.style.size);
  list.use(frame.texture, WHITE);
  paintSimple(list, frame, { left, bottom, right: left + width, top: bottom + height });
}

function paintUnderline(list: DrawList, item: TextItem, color: number, pen: Pen): void {
  const { size } = item.style;
  const left = pen.x + item.x;
  const top = pen.y + item.y - size * 0.08;
  list.use(null, color);
  const line = { left, bottom: top - size * 0.06, right: left + item.advance, top, u0: 0, vTop: 0, u1: 1, vBottom: 1 };
  list.quad(line);
}

/** Rounds to the nearest of `steps` in a unit. With 0 the value stays. */
function snap(value: number, steps: number): number {
  return steps > 0 ? Math.round(value * steps) / steps : value;
}
