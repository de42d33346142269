const PNG_SIGNATURE = 0x89504e47;

/** Reads width and height from the head of a PNG or SVG file; 0 for anything else. */
export function imageSize(bytes: Uint8Array): { width: number; height: number } {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  if (bytes.byteLength >= 24 && view.getUint32(0) === PNG_SIGNATURE) {
    return { width: view.getUint32(16), height: view.getUint32(20) };
  }
  const head = new TextDecoder().decode(bytes.subarray(0, 1024));
  const tag = /<svg\b[^>]*>/.exec(head)?.[0] ?? '';
  return { width: sizeIn(tag, 'width'), height: sizeIn(tag, 'height') };
}

function sizeIn(tag: string, attribute: string): number {
  return Number.parseFloat(new RegExp(`\\s${attribute}="([\\d.]+)`).exec(tag)?.[1] ?? '0');
}
