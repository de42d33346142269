import { isHan } from './charKinds';
import type { GlyphAtlas } from './GlyphAtlas';
import type { Glyph, GlyphFont } from './GlyphFont';

const MEASURED_SIZE = 100;
let measuring: CanvasRenderingContext2D | null = null;

/** A font of the device or of a loaded file, measured and drawn by the browser. */
export class CanvasFont implements GlyphFont {
  private readonly advances = new Map<string, number>();
  /** By detail, size and stroke, then by character. */
  private readonly glyphs = new Map<number, Map<string, Glyph | null>>();

  constructor(
    private readonly family: string,
    private readonly isBold: boolean,
    private readonly atlas: GlyphAtlas,
  ) {}

  advance(text: string, size: number): number {
    // All Chinese characters have the same width, and there are thousands of them.
    const char = isHan(text) ? '国' : text;
    let advance = this.advances.get(char);
    if (advance === undefined) {
      measuring ??= document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
      measuring.font = this.cssFont(MEASURED_SIZE);
      advance = measuring.measureText(char).width / MEASURED_SIZE;
      this.advances.set(char, advance);
    }
    return advance * size;
  }

  glyph(char: string, size: number, stroke: number, detail = 1): Glyph | null {
    const key = (detail * 1024 + size) * 64 + stroke;
    let drawn = this.glyphs.get(key);
    if (!drawn) {
      drawn = new Map();
      this.glyphs.set(key, drawn);
    }
    let glyph = drawn.get(char);
    if (glyph === undefined) {
      glyph = this.atlas.draw(char, this.cssFont, { size, stroke, detail });
      drawn.set(char, glyph);
    }
    return glyph;
  }

  private readonly cssFont = (pixels: number): string => `${this.isBold ? 'bold ' : ''}${pixels}px ${this.family}`;
}
