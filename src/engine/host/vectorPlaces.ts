import type { ImageHead } from './imageHead';
import { nextTask } from './nextTask';

/** A part of an image that the browser can draw at any size. */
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

/** Longer pictures get a document of their own, as reading them takes longer than starting one. */
const MAX_SHARED_LENGTH = 2 ** 15;
/** Space between neighbours, so that none is visible at the edge of another. */
const GAP = 2;

const waiting: Waiting[] = [];
let isReading = false;
let cuts: Promise<boolean> | undefined;

/** Whether the browser can cut out a part of a vector image. Firefox squeezes the whole image into that part. */
export function cutsVectors(): Promise<boolean> {
  cuts ??= tryCut().catch(() => false);
  return cuts;
}

/** Tests this with a document whose lower half is filled. If it is squeezed, the requested part is empty. */
async function tryCut(): Promise<boolean> {
  const image = await read('<svg xmlns="http://www.w3.org/2000/svg" width="4" height="8"><path d="M0 4h4v4H0"/></svg>');
  const bitmap = await createImageBitmap(image, 0, 4, 4, 4, { resizeWidth: 4, resizeHeight: 4 });
  const pen = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  pen?.drawImage(bitmap, 0, 0);
  return pen?.getImageData(2, 2, 1, 1).data[3] === 255;
}

/**
 * Lets the browser read a vector picture. A document takes longer than a small picture in it, so pictures that arrive
 * while others are being read share the next one.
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
  // If the shared document fails, each picture is read alone, as one broken picture must not stop the others.
  for (const [index, { svg, settle }] of group.entries()) {
    settle(image ? { image, x: 0, y: tops[index] } : placeAlone(svg));
  }
}

/** A picture inside of a shared document, with ids of its own. */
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
