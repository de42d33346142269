import { JsonAsset } from '#engine/assets/JsonAsset';
import { Texture2D } from '#engine/assets/Texture2D';
import { clamp } from '#framework/core/numbers';
import type { SdfCharData } from '#ui/text/sdf/SdfFontConfig';

const SIZE = 48;
const MARGIN = 8;
const PAGE = 512;
const BASELINE = 0.86;
const FAR = 1e20;

/** Draws a small distance-field font out of one that the browser has: a description and one page. */
export function makeSdfFont(chars: string, family: string): { font: JsonAsset; page: Texture2D } {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = PAGE;
  const context = canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
  context.font = `${SIZE}px ${family}`;
  const cell = SIZE + MARGIN * 2;
  const columns = Math.floor(PAGE / cell);
  const charData: SdfCharData[] = [...new Set(chars)].map((char, i) => {
    const x = (i % columns) * cell;
    const y = Math.floor(i / columns) * cell;
    const box = context.measureText(char);
    const left = Math.floor(-box.actualBoundingBoxLeft);
    const top = Math.ceil(box.actualBoundingBoxAscent);
    context.fillText(char, x + MARGIN - left, y + MARGIN + top);
    return {
      id: char.charCodeAt(0),
      x,
      y,
      width: Math.ceil(box.actualBoundingBoxRight) - left + MARGIN * 2,
      height: top + Math.ceil(box.actualBoundingBoxDescent) + MARGIN * 2,
      xoffset: left - MARGIN,
      yoffset: Math.round(SIZE * BASELINE) - top - MARGIN,
      xadvance: box.width,
      page: 0,
    };
  });
  const image = context.getImageData(0, 0, PAGE, PAGE);
  const inside = distances(image.data, (cover) => cover);
  const outside = distances(image.data, (cover) => 1 - cover);
  for (let i = 0; i < PAGE * PAGE; i++) {
    const distance = Math.sqrt(inside[i]) - Math.sqrt(outside[i]);
    image.data.set([255, 255, 255, clamp(128 + (distance / MARGIN) * 127, 0, 255)], i * 4);
  }
  context.putImageData(image, 0, 0);
  return { font: new JsonAsset({ size: SIZE, charData }), page: new Texture2D(PAGE, PAGE, canvas) };
}

/** The squared distance of each pixel to the nearest one that is not covered; half covered ones lie on the edge. */
function distances(pixels: Uint8ClampedArray, coverOf: (cover: number) => number): Float64Array {
  const grid = Float64Array.from({ length: PAGE * PAGE }, (_, i) => {
    const cover = coverOf(pixels[i * 4 + 3] / 255);
    return cover === 1 ? FAR : Math.max(0, cover - 0.5) ** 2;
  });
  for (let i = 0; i < PAGE; i++) spread(grid, i, PAGE);
  for (let i = 0; i < PAGE; i++) spread(grid, i * PAGE, 1);
  return grid;
}

/** One row or column: the lower envelope of the parabolas over its pixels. */
function spread(grid: Float64Array, start: number, step: number): void {
  const values = Float64Array.from({ length: PAGE }, (_, i) => grid[start + i * step]);
  const roots = new Int32Array(PAGE);
  const limits = new Float64Array(PAGE + 1).fill(FAR);
  limits[0] = -FAR;
  let last = 0;
  const meet = (a: number, b: number) => (values[b] + b * b - values[a] - a * a) / (2 * (b - a));
  for (let i = 1; i < PAGE; i++) {
    let at = meet(roots[last], i);
    while (at <= limits[last]) at = meet(roots[--last], i);
    roots[++last] = i;
    limits[last] = at;
    limits[last + 1] = FAR;
  }
  for (let i = 0, k = 0; i < PAGE; i++) {
    while (limits[k + 1] < i) k++;
    const root = roots[k];
    grid[start + i * step] = (i - root) ** 2 + values[root];
  }
}
