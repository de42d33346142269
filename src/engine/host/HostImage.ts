import type { TextureSource } from '../assets/Texture2D';
import { type ImageHead, imageHead } from './imageHead';

export interface DecodedImage extends ImageHead {
  source: TextureSource;
}

/** Makes a picture out of the bytes of its file. Without a screen only its size comes out. */
export class HostImage {
  static decode: (file: Blob) => Promise<DecodedImage> =
    typeof document === 'undefined' ? HostImage.measure : HostImage.draw;

  private static async measure(file: Blob): Promise<DecodedImage> {
    return { ...imageHead(new Uint8Array(await file.arrayBuffer())), source: null };
  }

  private static async draw(file: Blob): Promise<DecodedImage> {
    if (!file.type.includes('svg')) {
      const source = await createImageBitmap(file);
      return { width: source.width, height: source.height, source };
    }
    // Vector pictures have no bitmap of their own; the browser draws them from an image element.
    const source = new Image();
    const address = URL.createObjectURL(file);
    try {
      source.src = address;
      await source.decode();
    } finally {
      URL.revokeObjectURL(address);
    }
    return { ...imageHead(new Uint8Array(await file.arrayBuffer())), source };
  }
}
