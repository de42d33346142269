import type { DrawBackend } from '#engine/render/Drawing';
import type { Glyph } from '#engine/text/GlyphFont';
import { GlyphPage } from '#engine/text/GlyphPage';
import { PlainFont } from '#engine/text/PlainFont';

/** With this back-end frames are painted, up to their list of triangles. */
export const NO_SCREEN: DrawBackend = { prepare() {}, draw() {} };

/** Has a character for everything, as after the first frames of a screen. */
export class FullFont extends PlainFont {
  private readonly drawn: Glyph = {
    texture: new GlyphPage(),
    left: 0,
    bottom: 0,
    right: 20,
    top: 20,
    u0: 0,
    vTop: 0,
    u1: 1,
    vBottom: 1,
    isColored: false,
  };

  override glyph(): Glyph {
    return this.drawn;
  }
}
