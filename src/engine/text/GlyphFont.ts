import type { Texture2D } from '../assets/Texture2D';
import type { Quad } from '../render/DrawList';

/** One drawn character: a part of a texture, placed from the pen on the baseline, in design units, y up. */
export interface Glyph extends Quad {
  texture: Texture2D;
  /** Whether it keeps its own colours, as emojis do. */
  isColored: boolean;
}

/** Measures and draws the characters of one font. */
export interface GlyphFont {
  /** How far the pen moves after the character, in design units. */
  advance(char: string, size: number): number;
  /**
   * The character, or with a stroke the outline below it. Null when there is nothing to draw. With a `detail` of 2 it
   * has twice as many pixels per side.
   */
  glyph(char: string, size: number, stroke: number, detail?: number): Glyph | null;
}
