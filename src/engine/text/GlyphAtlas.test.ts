import { afterEach, expect, test, vi } from 'vitest';
import { GlyphAtlas } from './GlyphAtlas';
import type { GlyphPage } from './GlyphPage';

/** A canvas whose pixels can't be read: what comes back is noise. */
class HiddenCanvas {
  getContext = () => ({
    canvas: this,
    measureText: () => ({
      actualBoundingBoxLeft: 0,
      actualBoundingBoxRight: 20,
      actualBoundingBoxAscent: 20,
      actualBoundingBoxDescent: 0,
    }),
    fillText: () => {},
    drawImage: () => {},
    getImageData: (_x: number, _y: number, width: number, height: number) => ({
      data: Uint8ClampedArray.from({ length: width * height * 4 }, (_, i) => (i % 4 === 3 ? 255 : 99)),
    }),
  });
}

afterEach(() => vi.unstubAllGlobals());

test('where canvases are hidden, characters are copied unread, and only emojis keep their colours', () => {
  vi.stubGlobal('document', { createElement: () => new HiddenCanvas() });
  const atlas = new GlyphAtlas();
  const glyphs = ['侠', '☯', '❤', '❤️', '😀', '🇨🇳'].map((char) =>
    atlas.draw(char, () => '', { size: 20, stroke: 0, detail: 1 }),
  );
  atlas.finish();
  expect(glyphs.map((glyph) => glyph?.isColored)).toEqual([false, false, false, true, true, true]);
  const page = glyphs[0]?.texture as GlyphPage;
  expect(page.patches.map(({ pixels }) => pixels)).toEqual([expect.any(HiddenCanvas)]);
});
