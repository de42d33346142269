import { GameScreen } from '../camera/GameScreen';
import type { Glyph } from './GlyphFont';
import { GlyphPage, type GlyphPatch } from './GlyphPage';
import { TextFonts } from './TextFonts';

/** Beyond this many pages the characters in use are fewer than those kept, and all are drawn anew. */
const MAX_PAGES = 6;
/** Larger type is drawn at this size and stretched. */
const MAX_PIXELS = 160;

/** The signs that a font may bring its own colours for. */
const PICTOGRAPH = /\p{Extended_Pictographic}|\p{Regional_Indicator}|\uFE0F/u;

interface GlyphSize {
  size: number;
  stroke: number;
  /** Times the screen's resolution. */
  detail: number;
}

/**
 * Draws each character once for each size, white and at the screen's own resolution, so that a changed
 * label costs no more than its triangles. Colours come in when the triangles are painted.
 */
export class GlyphAtlas {
  private pages: GlyphPage[] = [];
  private pageLimit = MAX_PAGES;
  /** Nothing has been painted since the last start. */
  private isFresh = true;
  private scale = GameScreen.scale;
  /** Holds the last page as it fills up. */
  private readonly context: CanvasRenderingContext2D;
  /** What of its rows has been drawn since the last `finish`. */
  private fresh: Omit<GlyphPatch, 'pixels'>[] = [];

  constructor() {
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = GlyphPage.SIZE;
    this.context = canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
  }

  /** `font` is a CSS font without its size: how to write it for a given one. */
  draw(char: string, font: (pixels: number) => string, { size, stroke, detail }: GlyphSize): Glyph | null {
    const scale = Math.min(GameScreen.scale * detail, MAX_PIXELS / size);
    const { context } = this;
    context.font = font(size * scale);
    const box = context.measureText(char);
    const margin = Math.ceil(stroke * scale) + 1;
    const left = Math.floor(-box.actualBoundingBoxLeft) - margin;
    const top = Math.ceil(box.actualBoundingBoxAscent) + margin;
    const width = Math.ceil(box.actualBoundingBoxRight) + margin - left;
    const height = top + Math.ceil(box.actualBoundingBoxDescent) + margin;
    if (width <= margin * 2 || height <= margin * 2) return null;
    const { page, x, y } = this.place(width, height);
    this.ink(char, x - left, y + top, stroke * scale);
    this.note(x, y, width, height);
    return {
      texture: page,
      left: left / scale,
      top: top / scale,
      right: (left + width) / scale,
      bottom: (top - height) / scale,
      u0: x / GlyphPage.SIZE,
      vTop: y / GlyphPage.SIZE,
      u1: (x + width) / GlyphPage.SIZE,
      vBottom: (y + height) / GlyphPage.SIZE,
      isColored: stroke === 0 && PICTOGRAPH.test(char) && hasColor(context.getImageData(x, y, width, height).data),
    };
  }

  /** Before the page is shown: reads the new characters of a row at once, which takes a fraction of reading each. */
  finish(): void {
    for (const row of this.fresh) {
      const { data } = this.context.getImageData(row.x, row.y, row.width, row.height);
      this.pages.at(-1)?.patches.push({ ...row, pixels: new Uint8Array(data.buffer) });
    }
    this.fresh = [];
  }

  /** Between two frames: starts over when the screen's resolution changed or too much has been gathered. */
  tidy(): void {
    // A screen that needs more pages by itself would otherwise be drawn anew in every frame.
    if (this.isFresh) this.pageLimit = Math.max(MAX_PAGES, this.pages.length * 2);
    this.isFresh = false;
    if (this.scale !== GameScreen.scale || this.pages.length > this.pageLimit) this.clear();
  }

  /** Forgets every character; each text draws its own again when it is painted. */
  clear(): void {
    for (const page of this.pages) page.destroy();
    this.pages = [];
    this.wipe();
    this.isFresh = true;
    this.scale = GameScreen.scale;
    TextFonts.renew();
  }

  private ink(char: string, x: number, y: number, stroke: number): void {
    const { context } = this;
    context.fillStyle = context.strokeStyle = '#ffffff';
    if (stroke > 0) {
      context.lineWidth = stroke * 2;
      context.lineJoin = 'round';
      context.strokeText(char, x, y);
    }
    context.fillText(char, x, y);
  }

  private place(width: number, height: number): { page: GlyphPage; x: number; y: number } {
    const last = this.pages.at(-1);
    const found = last?.place(width, height);
    if (last && found) return { page: last, ...found };
    this.finish();
    if (last) this.wipe();
    const page = new GlyphPage();
    this.pages.push(page);
    return { page, ...(page.place(width, height) as { x: number; y: number }) };
  }

  private note(x: number, y: number, width: number, height: number): void {
    const row = this.fresh.at(-1);
    if (row?.y === y) {
      row.width = x + width - row.x;
      row.height = Math.max(row.height, height);
    } else this.fresh.push({ x, y, width, height });
  }

  private wipe(): void {
    this.context.clearRect(0, 0, GlyphPage.SIZE, GlyphPage.SIZE);
    this.fresh = [];
  }
}

/** Greys are colours, too: what the type's own white has drawn is white wherever it is solid. */
function hasColor(pixels: Uint8ClampedArray): boolean {
  for (let i = 0; i < pixels.length; i += 4) {
    if (pixels[i + 3] === 255 && (pixels[i] & pixels[i + 1] & pixels[i + 2]) !== 255) return true;
  }
  return false;
}
