import type { Texture2D } from '../assets/Texture2D';
import type { Quad } from '../render/DrawList';

/** One drawn character: a part of a texture, placed from the pen on the baseline in design units, y up. */
export interface Glyph extends Quad {
  texture: Texture2D;
  /** Emoji keep their own colours. */
  isColored: boolean;
}

/** Measures and draws the characters of one font. */
export interface GlyphFont {
  /** How far the pen moves, in design units. */
  advance(char: string, size: number): number;
  /**
   * With a stroke, the outline that lies under the character; null when there is nothing to draw.
   * `detail` 2 gives it twice the pixels each way.
   */
  glyph(char: string, size: number, stroke: number, detail?: number): Glyph | null;
}
