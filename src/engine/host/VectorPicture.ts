import type { ImageHead } from './imageHead';

/** An SVG file that can become pixels at the resolution of the screen, so that its lines stay sharp. */
export class VectorPicture {
  private constructor(
    private readonly image: HTMLImageElement,
    private readonly head: ImageHead,
    public bitmap: ImageBitmap | null,
  ) {}

  /** The browser draws it beforehand, on another thread: a large picture would hold up a frame many times over. */
  static async load(file: Uint8Array, head: ImageHead, scale: number): Promise<VectorPicture> {
    const image = new Image();
    image.src = `data:image/svg+xml,${encodeURIComponent(new TextDecoder().decode(file))}`;
    await image.decode();
    const [resizeWidth, resizeHeight] = pixelSize(head, scale);
    const options = { resizeWidth, resizeHeight, resizeQuality: 'high', premultiplyAlpha: 'premultiply' } as const;
    return new VectorPicture(image, head, await createImageBitmap(image, options).catch(() => null));
  }

  /** Drawn now if the screen has changed since it was loaded, or the browser makes no bitmaps of vectors. */
  pixels(scale: number): ImageBitmap | HTMLCanvasElement {
    const [width, height] = pixelSize(this.head, scale);
    if (this.bitmap?.width === width && this.bitmap.height === height) return this.bitmap;
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    // The hint keeps the canvas off the graphics card: one of its own for each picture costs more than it saves.
    canvas.getContext('2d', { willReadFrequently: true })?.drawImage(this.image, 0, 0, width, height);
    return canvas;
  }

  close(): void {
    this.bitmap?.close();
    this.bitmap = null;
  }
}

function pixelSize({ width, height }: ImageHead, scale: number): [width: number, height: number] {
  return [Math.max(1, Math.ceil(width * scale)), Math.max(1, Math.ceil(height * scale))];
}
