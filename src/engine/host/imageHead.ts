import type { SliceInsets } from '../assets/SpriteFrame';

export interface ImageHead {
  width: number;
  height: number;
  /** The borders that a vector picture defines for its own stretching. */
  insets?: SliceInsets;
}

const PNG_SIGNATURE = 0x89504e47;

/** Reads the head of a PNG or SVG file. Sizes are 0 for any other file. */
export function imageHead(bytes: Uint8Array): ImageHead {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  if (bytes.byteLength >= 24 && view.getUint32(0) === PNG_SIGNATURE) {
    return { width: view.getUint32(16), height: view.getUint32(20) };
  }
  const tag = svgTag(bytes);
  const [top, right, bottom, left] = (/\sdata-slice="([\d. ]+)"/.exec(tag)?.[1] ?? '').split(' ').map(Number);
  const insets = left === undefined ? undefined : ({ top, right, bottom, left } as SliceInsets);
  return { width: sizeIn(tag, 'width'), height: sizeIn(tag, 'height'), insets };
}

export function isVector(bytes: Uint8Array): boolean {
  return svgTag(bytes) !== '';
}

function svgTag(bytes: Uint8Array): string {
  return /<svg\b[^>]*>/.exec(new TextDecoder().decode(bytes.subarray(0, 1024)))?.[0] ?? '';
}

function sizeIn(tag: string, attribute: string): number {
  return Number.parseFloat(new RegExp(`\\s${attribute}="([\\d.]+)`).exec(tag)?.[1] ?? '0');
}
