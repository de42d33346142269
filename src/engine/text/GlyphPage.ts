import { Texture2D } from '../assets/Texture2D';

/**
 * Characters that were drawn since the last upload of the page: their place on the page, and their pixels as RGBA, or a
 * canvas with them if the browser lets nobody read them.
 */
export interface GlyphPatch {
  x: number;
  y: number;
  width: number;
  height: number;
  pixels: Uint8Array | HTMLCanvasElement;
}

/** A texture that is filled with characters one by one. Only new parts are uploaded. */
export class GlyphPage extends Texture2D {
  static readonly SIZE = 1024;
  readonly patches: GlyphPatch[] = [];
  private x = 0;
  private y = 0;
  private rowHeight = 0;

  constructor() {
    super(GlyphPage.SIZE, GlyphPage.SIZE);
  }

  /** The top left corner of a free place. Null when the page is full. */
  place(width: number, height: number): { x: number; y: number } | null {
    if (this.x + width > GlyphPage.SIZE) {
      this.x = 0;
      this.y += this.rowHeight;
      this.rowHeight = 0;
    }
    if (this.y + height > GlyphPage.SIZE) return null;
    const at = { x: this.x, y: this.y };
    this.x += width;
    this.rowHeight = Math.max(this.rowHeight, height);
    return at;
  }
}
