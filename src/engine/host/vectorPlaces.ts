import type { ImageHead } from './imageHead';
import { nextTask } from './nextTask';

/** A part of an image, which the browser can draw at any size. */
export interface ImagePlace {
  image: HTMLImageElement;
  x: number;
  y: number;
}

interface Waiting {
  svg: string;
  head: ImageHead;
  settle: (place: ImagePlace | Promise<ImagePlace>) => void;
}

/** To read a longer one takes the browser longer than to begin a document. */
const MAX_SHARED_LENGTH = 2 ** 15;
/** Between neighbours, so that none shows at the edge of another. */
const GAP = 2;

const waiting: Waiting[] = [];
let isReading = false;
let cuts: Promise<boolean> | undefined;

/** Firefox squeezes a whole document into the bitmap of one of its parts. On a canvas every browser draws the part. */
export function cutsVectors(): Promise<boolean> {
  cuts ??= tryCut().catch(() => false);
  return cuts;
}

/** The lower half of this document is full. Squeezed to half its height it would end where the part begins. */
async function tryCut(): Promise<boolean> {
  const image = await read('<svg xmlns="http://www.w3.org/2000/svg" width="4" height="8"><path d="M0 4h4v4H0"/></svg>');
  const bitmap = await createImageBitmap(image, 0, 4, 4, 4, { resizeWidth: 4, resizeHeight: 4 });
  const pen = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  pen?.drawImage(bitmap, 0, 0);
  return pen?.getImageData(2, 2, 1, 1).data[3] === 255;
}

/**
 * Has the browser read a vector picture. A document of its own costs it more than a small picture does, so those that
 * arrive while others are being read share the next one.
 */
export function placeVector(svg: string, head: ImageHead): Promise<ImagePlace> {
  if (svg.length > MAX_SHARED_LENGTH || !head.width || !head.height) return placeAlone(svg);
  return new Promise((settle) => {
    waiting.push({ svg, head, settle });
    if (!isReading) void readAll();
  });
}

async function readAll(): Promise<void> {
  isReading = true;
  while (waiting.length > 0) {
    await nextTask();
    await readTogether(waiting.splice(0));
  }
  isReading = false;
}

async function readTogether(group: readonly Waiting[]): Promise<void> {
  let [width, height] = [0, 0];
  const tops = group.map(({ head }) => {
    const top = height;
    width = Math.max(width, head.width);
    height += Math.ceil(head.height) + GAP;
    return top;
  });
  const parts = group.map(({ svg }, index) => nested(svg, index, tops[index]));
  const size = `width="${width}" height="${height}"`;
  const image = await read(`<svg xmlns="http://www.w3.org/2000/svg" ${size}>${parts.join('')}</svg>`).catch(() => null);
  // One that can't be read must not take the others with it.
  for (const [index, { svg, settle }] of group.entries()) {
    settle(image ? { image, x: 0, y: tops[index] } : placeAlone(svg));
  }
}

/** Its names stay its own. */
function nested(svg: string, index: number, top: number): string {
  const content = svg.slice(svg.indexOf('<svg') + '<svg'.length);
  return `<svg y="${top}"${content.replace(/(\sid="|url\(#|href="#)/g, `$1p${index}-`)}`;
}

async function placeAlone(svg: string): Promise<ImagePlace> {
  return { image: await read(svg), x: 0, y: 0 };
}

async function read(svg: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await image.decode();
  return image;
}
