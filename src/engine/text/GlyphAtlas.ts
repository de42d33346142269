import { GameScreen } from '../camera/GameScreen';
import type { Glyph } from './GlyphFont';
import { GlyphPage, type GlyphPatch } from './GlyphPage';
import { TextFonts } from './TextFonts';

/** With more pages than this, most characters on them are no longer in use, and the atlas starts anew. */
const MAX_PAGES = 6;
/** Larger type is drawn at this size and enlarged. */
const MAX_PIXELS = 160;

/** Characters for which a font may have its own colours. */
const PICTOGRAPH = /\p{Extended_Pictographic}|\p{Regional_Indicator}|\uFE0F/u;
/** Those of them that fonts draw in colours unless asked not to. */
const EMOJI = /\p{Emoji_Presentation}|\uFE0F/u;

type GlyphPlace = Omit<GlyphPatch, 'pixels'>;

interface GlyphSize {
  size: number;
  stroke: number;
  /** Factor to the screen's resolution. */
  detail: number;
}

/**
 * Draws each character once per size, in white and with the screen's resolution. So a changed label needs only new
 * triangles, which add the colour.
 */
export class GlyphAtlas {
  private pages: GlyphPage[] = [];
  private pageLimit = MAX_PAGES;
  /** True if nothing has been painted since the atlas was last emptied. */
  private isFresh = true;
  private scale = GameScreen.scale;
  /** The canvas of the last page, which is still being filled. */
  private readonly context: CanvasRenderingContext2D;
  /** False if the browser returns noise, so that no page can recognise the device by its fonts. */
  private readonly isReadable: boolean;
  /** The parts of the page that were drawn since the last `finish`. */
  private fresh: GlyphPlace[] = [];

  constructor() {
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = GlyphPage.SIZE;
    this.context = canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
    // Nothing has been drawn yet.
    this.isReadable = this.context.getImageData(0, 0, 8, 8).data.every((value) => value === 0);
  }

  /** `font` returns the CSS font for a size in pixels. */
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
      isColored: stroke === 0 && PICTOGRAPH.test(char) && this.isColored(char, { x, y, width, height }),
    };
  }

  /** Called before the page is shown. Reads all new characters of a row together, which is much faster. */
  finish(): void {
    const read = this.isReadable ? pixelsOf : copyOf;
    for (const row of this.fresh) this.pages.at(-1)?.patches.push({ ...row, pixels: read(this.context, row) });
    this.fresh = [];
  }

  /** Called between two frames. Empties the atlas if the screen's resolution has changed or it has too many pages. */
  tidy(): void {
    // If a single screen needs more pages, the limit grows, as the atlas would be emptied in every frame otherwise.
    if (this.isFresh) this.pageLimit = Math.max(MAX_PAGES, this.pages.length * 2);
    this.isFresh = false;
    if (this.scale !== GameScreen.scale || this.pages.length > this.pageLimit) this.clear();
  }

  /** Drops all characters. Each text draws its own again when it is painted. */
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

  private isColored(char: string, { x, y, width, height }: GlyphPlace): boolean {
    return this.isReadable ? hasColor(this.context.getImageData(x, y, width, height).data) : EMOJI.test(char);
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

function pixelsOf(context: CanvasRenderingContext2D, { x, y, width, height }: GlyphPlace): Uint8Array {
  return new Uint8Array(context.getImageData(x, y, width, height).data.buffer);
}

function copyOf({ canvas }: CanvasRenderingContext2D, { x, y, width, height }: GlyphPlace): HTMLCanvasElement {
  const copy = document.createElement('canvas');
  Object.assign(copy, { width, height });
  copy.getContext('2d')?.drawImage(canvas, -x, -y);
  return copy;
}

/** Whether a character has colours of its own, which may also be greys. Without any, solid parts are white. */
function hasColor(pixels: Uint8ClampedArray): boolean {
  for (let i = 0; i < pixels.length; i += 4) {
    if (pixels[i + 3] === 255 && (pixels[i] & pixels[i + 1] & pixels[i + 2]) !== 255) return true;
  }
  return false;
}
