import type { Texture2D } from '../assets/Texture2D';

/** A part's picture inside an atlas page. All numbers in texels of the page, y downwards. */
export interface AtlasRegion {
  page: number;
  x: number;
  y: number;
  /** Size of the picture as drawn, without the empty margins that were cut off. */
  width: number;
  height: number;
  originalWidth: number;
  originalHeight: number;
  /** The margins that were removed on the left and at the top. */
  left: number;
  top: number;
  /** Whether the picture is rotated by 90 degrees counter-clockwise. */
  isTurned: boolean;
}

interface AtlasPage {
  name: string;
  width: number;
  height: number;
}

/** The text file with the place of each part in the pictures. */
export class SkeletonAtlas {
  readonly pages: AtlasPage[] = [];
  readonly regions = new Map<string, AtlasRegion>();

  /** Pages are separated by empty lines. Each begins with its fields, then come the name and fields of its regions. */
  constructor(text: string) {
    let page: AtlasPage | null = null;
    let region: Record<string, string> | null = null;
    let name = '';
    const finishRegion = () => {
      if (region) this.regions.set(name, readRegion(region, this.pages.length - 1));
      region = null;
    };
    for (const raw of text.split(/\r?\n/)) {
      const line = raw.trim();
      const colon = line.indexOf(':');
      if (!line) {
        finishRegion();
        page = null;
      } else if (colon > 0) {
        const [key, value] = [line.slice(0, colon).trim(), line.slice(colon + 1).trim()];
        if (region) region[key] = value;
        else if (page && key === 'size') [page.width, page.height] = numbers(value) as [number, number];
      } else if (page) {
        finishRegion();
        name = line;
        region = {};
      } else {
        page = { name: line, width: 0, height: 0 };
        this.pages.push(page);
      }
    }
    finishRegion();
    if (this.regions.size === 0) throw new Error('the atlas names no region');
  }

  /** Texture coordinates for a point of the original picture. Both are from 0 to 1, y downwards. */
  pointOf(region: AtlasRegion, u: number, v: number, texture: Texture2D): [number, number] {
    const page = this.pages[region.page];
    const x = u * region.originalWidth - region.left;
    const y = v * region.originalHeight - region.top;
    const [pageX, pageY] = region.isTurned ? [y, region.width - x] : [x, y];
    return [(region.x + pageX) / (page.width || texture.width), (region.y + pageY) / (page.height || texture.height)];
  }
}

const numbers = (text: string | undefined): number[] => (text ? text.split(',').map(Number) : []);

/** Version 4 has `bounds` and `offsets` instead of `xy`, `size`, `orig` and `offset`. */
function readRegion(fields: Record<string, string>, page: number): AtlasRegion {
  const [x = 0, y = 0, width = 0, height = 0] = fields.bounds
    ? numbers(fields.bounds)
    : [...numbers(fields.xy), ...numbers(fields.size)];
  const [left = 0, bottom = 0, originalWidth = width, originalHeight = height] = fields.offsets
    ? numbers(fields.offsets)
    : [...(fields.offset ? numbers(fields.offset) : [0, 0]), ...numbers(fields.orig)];
  return {
    page,
    x,
    y,
    width,
    height,
    originalWidth,
    originalHeight,
    left,
    top: originalHeight - bottom - height,
    isTurned: fields.rotate === 'true' || fields.rotate === '90',
  };
}
