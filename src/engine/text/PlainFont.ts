import { isWide } from './charKinds';
import type { Glyph, GlyphFont } from './GlyphFont';

const NARROW = "iIjl.,:;'|!()[]` ";
const BROAD = 'mwMW@%&';

/** Has the widths of a usual Chinese font without a screen, so that layouts are the same everywhere. */
export class PlainFont implements GlyphFont {
  advance(char: string, size: number): number {
    if (isWide(char)) return size;
    if (NARROW.includes(char)) return size * 0.28;
    if (BROAD.includes(char)) return size * 0.86;
    return size * (char >= 'A' && char <= 'Z' ? 0.64 : 0.55);
  }

  glyph(): Glyph | null {
    return null;
  }
}
