// Offered to servers, data and hosts: nothing in the game calls it.

import { App } from '#framework/App';
import type { SdfFontConfig, SdfLetterDefinition } from './SdfFontConfig';
import { ITALIC_ANGLE, type SdfLayout } from './SdfLayout';
import type { SdfLetterInfo } from './SdfLetterInfo';
import { SdfOverflow } from './SdfOverflow';
import { MAX_QUADS, type SdfRenderData } from './SdfRenderData';
import type { SdfText } from './SdfText';
import { TextWrapUtil } from './TextWrapUtil';

/** A piece of a page in texels, and where its upper left corner is drawn. */
interface Piece {
  u: number;
  v: number;
  w: number;
  h: number;
  /**
   * Left and top are in layout units, not texels; `scale` turns one into the other, so a `w` of 20
   * at scale 0.5 covers 10.
   */
  left: number;
  top: number;
  /** What it is drawn over, when it is stretched; else its own width. */
  width?: number;
}

/** The first and last letter of a line that are not spaces. */
interface Span {
  /**
   * Indices into `layout.letters`, not quad numbers.
   */
  first: number;
  last: number;
}

/** Turns a laid out text into quads: its letters, then the bars below and through them. */
export class SdfQuads {
  private readonly data: SdfRenderData;
  private readonly font: SdfFontConfig;
  /**
   * Keyed by line number and filled while letters are added, so `addLines` finds nothing if it
   * runs before them.
   */
  private readonly spans = new Map<number, Span>();
  private isFull = false;

  constructor(
    private readonly text: SdfText,
    private readonly layout: SdfLayout,
  ) {
    // Both casts go unchecked: the text needs its render data and font config before this is
    // constructed.
    this.data = text.renderData as SdfRenderData;
    this.font = text.fontConfig as SdfFontConfig;
    this.data.clear();
    layout.letters.forEach((letter, index) => {
      if (letter.valid) this.addLetter(letter, index);
    });
    const { fontSize, scale } = layout;
    // Offsets are in texels and y points up: with font size 32, scale 0.5 and offset 2 the bar
    // starts 31 below the line's top.
    if (text.enableUnderline) this.addLines(-fontSize + text.underlineOffset * scale);
    if (text.enableStrikethrough) this.addLines(-fontSize / 2 + text.strikethroughOffset * scale);
  }

  private addLetter(letter: SdfLetterInfo, index: number): void {
    const { layout } = this;
    const { u, v, w, h, textureId } = layout.letterOf(letter) as SdfLetterDefinition;
    const piece: Piece = {
      u,
      v,
      w,
      h,
      left: letter.x + layout.lineOffsets[letter.line],
      top: letter.y + layout.letterOffsetY,
    };
    const isClamped = this.text.overflow === SdfOverflow.CLAMP;
    // A label size of 0 leaves that axis uncut. The top goes first, since `cutBottom` needs the
    // height that remains.
    if (isClamped && layout.labelHeight > 0) {
      this.cutTop(piece);
      this.cutBottom(piece, piece.h);
    }
    if (isClamped && layout.labelWidth > 0) this.cutSides(piece);
    // Read before `addPiece` raises the count. If the letter gets no quad, this number falls to
    // the next piece that does, so `hasQuad` has to be checked first.
    letter.quadsIndex = this.data.quadCount;
    letter.hasQuad = this.addPiece(piece, textureId);
    // Letters cut away entirely don't extend the bar.
    if (!letter.hasQuad || !layout.underline || TextWrapUtil.isUnicodeSpace(letter.char)) return;
    const span = this.spans.get(letter.line);
    if (span) span.last = index;
    else this.spans.set(letter.line, { first: index, last: index });
  }

  /** Draws the underscore along each line: its ends as they are, its middle stretched. */
  private addLines(offset: number): void {
    const { layout } = this;
    const bar = layout.underline;
    if (!bar) return;
    const { scale } = layout;
    for (const line of [...this.spans.keys()].sort((a, b) => a - b)) {
      const span = this.spans.get(line) as Span;
      const first = layout.letters[span.first];
      const last = layout.letters[span.last];
      const width = last.x + (layout.letterOf(last) as SdfLetterDefinition).w * scale - first.x;
      const cap = width >= bar.w * scale ? (bar.w * scale) / 3 : width / 2;
      const left = first.x + layout.lineOffsets[line];
      const lineTop = first.y + (layout.letterOf(first) as SdfLetterDefinition).offsetY * scale;
      const row: Piece = {
        u: bar.u,
        v: bar.v,
        w: cap / scale,
        h: bar.h,
        left,
        top: lineTop + layout.letterOffsetY + offset,
      };
      if (layout.labelHeight > 0) {
        this.cutTop(row);
        if (this.text.overflow === SdfOverflow.CLAMP) this.cutBottom(row, bar.h);
      }
      this.addPiece(row, bar.textureId);
      const middle = width - cap * 2;
      const right = bar.u + bar.w - cap / scale;
      this.addPiece({ ...row, u: right, left: left + cap + middle }, bar.textureId);
      if (middle > 0) {
        // Texels left between the ends: 30 - 20 = 10 in the wide example, stretched over 35 units
        // through `width`.
        const share = bar.w - (cap * 2) / scale;
        this.addPiece({ ...row, u: bar.u + cap / scale, w: share, left: left + cap, width: middle }, bar.textureId);
      }
    }
  }

  private cutTop(piece: Piece): void {
    // A top at 10 against a limit of 4 at scale 0.5 loses 12 texels. A piece wholly above the
    // limit ends with `h` at 0 or less, which `addPiece` refuses.
    const cut = (piece.top - this.layout.tailoredTop) / this.layout.scale;
    if (cut <= 0) return;
    piece.v += cut;
    piece.h -= cut;
    piece.top = this.layout.tailoredTop;
  }

  /** `height` is what the piece would cover downwards, in texels. */
  private cutBottom(piece: Piece, height: number): void {
    const { scale, tailoredBottom } = this.layout;
    if (piece.top - height * scale < tailoredBottom) piece.h = Math.max(0, (piece.top - tailoredBottom) / scale);
  }

  private cutSides(piece: Piece): void {
    const { scale, contentWidth } = this.layout;
    // Runs before the anchor is applied, so the content spans 0 to `contentWidth`. A left of -6 at
    // scale 0.5 moves `u` on by 12 texels and narrows `w` by as much.
    if (piece.left < 0) {
      piece.u -= piece.left / scale;
      piece.w += piece.left / scale;
      piece.left = 0;
    }
    const over = piece.left + piece.w * scale - contentWidth;
    if (over > 0) piece.w -= over / scale;
  }

  /** False when nothing is left of it. */
  private addPiece({ u, v, w, h, left, top, width }: Piece, page: number): boolean {
    const texture = this.font.getTexture(page);
    if (w <= 0 || h <= 0 || !texture) return false;
    // Bars count towards the limit too. The warning comes once per layout, while further pieces
    // are still dropped.
    if (this.data.quadCount >= MAX_QUADS) {
      if (!this.isFull) App.log.warn(`SdfText: only ${MAX_QUADS} letters of a text are drawn`);
      this.isFull = true;
      return false;
    }
    const { layout, text } = this;
    // The anchor moves the origin: at 0.5 and a content width of 200, a left of 0 becomes -100.
    const x0 = left - text.anchor_X * layout.contentWidth;
    const x1 = x0 + (width ?? w * layout.scale);
    const y1 = top - text.anchor_Y * layout.contentHeight;
    const y0 = y1 - h * layout.scale;
    const lean = layout.leanOf(y1 - y0);
    // Taken off at both ends, this leaves an italic quad the height times the cosine of the angle,
    // while `lean` moves its top right and its bottom left.
    const drop = text.enableItalic ? ((y1 - y0) / 2) * (1 - Math.cos(ITALIC_ANGLE)) : 0;
    this.data.addQuad(
      [x0 - lean, y0 + drop, x1 - lean, y0 + drop, x0 + lean, y1 - drop, x1 + lean, y1 - drop],
      [u / texture.width, (v + h) / texture.height, (u + w) / texture.width, v / texture.height],
      page,
    );
    return true;
  }
}
