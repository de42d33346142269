import type { ImageHead } from './imageHead';

/** The pixels of an enlarged picture, each way, to those of one at its own size. */
const ENLARGED_DETAIL = 1.5;
/** A card's. Larger pictures are grounds, which may be soft and would cost much memory. */
const MAX_SHARPENED_AREA = 256 * 352;
/** Grounds and the sheets of skeletons, which are shown at half their size. */
const LARGE_AREA = 2 ** 18;
/** Their pixels for each of their own. */
const LARGE_SCALE = 1;

/** An SVG file that can become pixels at the resolution of the screen, so that its lines stay sharp. */
export class VectorPicture {
  /** Times the screen's resolution. */
  detail = 1;
  private maySharpen = true;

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
    return new VectorPicture(image, head, await bitmapOf(image, head, scale));
  }

  /** Draws it once more, finer, because it is shown enlarged. `onDone` is called only if that came about. */
  sharpen(scale: number, onDone: () => void): void {
    if (!this.maySharpen || this.head.width * this.head.height > MAX_SHARPENED_AREA) return;
    this.maySharpen = false;
    void bitmapOf(this.image, this.head, scale * ENLARGED_DETAIL).then((bitmap) => {
      // It may have been closed meanwhile.
      if (!bitmap || !this.bitmap) return bitmap?.close();
      this.bitmap.close();
      this.bitmap = bitmap;
      this.detail = ENLARGED_DETAIL;
      onDone();
    });
  }

  /** Drawn now if the screen has changed since it was loaded, or the browser makes no bitmaps of vectors. */
  pixels(scale: number): ImageBitmap | HTMLCanvasElement {
    const [width, height] = pixelSize(this.head, scale * this.detail);
    if (this.bitmap?.width === width && this.bitmap.height === height) return this.bitmap;
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    // The hint keeps the canvas off the graphics card: one of its own for each picture costs more than it saves.
    canvas.getContext('2d', { willReadFrequently: true })?.drawImage(this.image, 0, 0, width, height);
    return canvas;
  }

  widthAt(scale: number): number {
    return pixelSize(this.head, scale * this.detail)[0] - 1;
  }

  close(): void {
    this.bitmap?.close();
    this.bitmap = null;
  }
}

function bitmapOf(image: HTMLImageElement, head: ImageHead, scale: number): Promise<ImageBitmap | null> {
  const [resizeWidth, resizeHeight] = pixelSize(head, scale);
  const options = { resizeWidth, resizeHeight, resizeQuality: 'high', premultiplyAlpha: 'premultiply' } as const;
  return createImageBitmap(image, options).catch(() => null);
}

function pixelSize({ width, height }: ImageHead, wanted: number): [width: number, height: number] {
  const scale = width * height > LARGE_AREA ? Math.min(wanted, LARGE_SCALE) : wanted;
  return [Math.max(1, Math.ceil(width * scale)), Math.max(1, Math.ceil(height * scale))];
}
