import { GameScreen } from '../camera/GameScreen';
import type { Glyph } from './GlyphFont';
import { GlyphPage } from './GlyphPage';
import { TextFonts } from './TextFonts';

/** Beyond this many pages the characters in use are fewer than those kept, and all are drawn anew. */
const MAX_PAGES = 6;
/** Larger type is drawn at this size and stretched. */
const MAX_PIXELS = 160;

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
  private readonly canvas = document.createElement('canvas');
  private readonly context: CanvasRenderingContext2D;

  constructor() {
    this.context = this.canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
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
    this.ink(char, font(size * scale), { left, top, width, height }, stroke * scale);
    const pixels = context.getImageData(0, 0, width, height).data;
    const { page, x, y } = this.place(width, height);
    page.patches.push({ x, y, width, height, pixels: new Uint8Array(pixels.buffer) });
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
      isColored: stroke === 0 && hasColor(pixels),
    };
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
    this.isFresh = true;
    this.scale = GameScreen.scale;
    TextFonts.renew();
  }

  private ink(
    char: string,
    font: string,
    box: { left: number; top: number; width: number; height: number },
    stroke: number,
  ): void {
    const { canvas, context } = this;
    if (canvas.width < box.width) canvas.width = box.width;
    if (canvas.height < box.height) canvas.height = box.height;
    context.clearRect(0, 0, box.width, box.height);
    context.font = font;
    context.fillStyle = context.strokeStyle = '#ffffff';
    if (stroke > 0) {
      context.lineWidth = stroke * 2;
      context.lineJoin = 'round';
      context.strokeText(char, -box.left, box.top);
    }
    context.fillText(char, -box.left, box.top);
  }

  private place(width: number, height: number): { page: GlyphPage; x: number; y: number } {
    const last = this.pages.at(-1);
    const found = last?.place(width, height);
    if (last && found) return { page: last, ...found };
    const page = new GlyphPage();
    this.pages.push(page);
    return { page, ...(page.place(width, height) as { x: number; y: number }) };
  }
}

function hasColor(pixels: Uint8ClampedArray): boolean {
  for (let i = 0; i < pixels.length; i += 4) {
    if (pixels[i + 3] === 255 && (pixels[i] !== pixels[i + 1] || pixels[i] !== pixels[i + 2])) return true;
  }
  return false;
}
