import { type ImageHead, imageHead, isVector } from './imageHead';
import { type ImagePlace, placeVector } from './vectorPlaces';

/** The pixels of an enlarged picture, each way, to those of one at its own size. */
const ENLARGED_DETAIL = 1.5;
/** A card's. Larger pictures are grounds, which may be soft and would cost much memory. */
const MAX_SHARPENED_AREA = 256 * 352;
/** Grounds and the sheets of skeletons, which are shown at half their size. */
const LARGE_AREA = 2 ** 18;
/** Their pixels for each of their own. */
const LARGE_SCALE = 1;

interface PictureHead extends ImageHead {
  isVector: boolean;
}

/**
 * A picture file that can become pixels again when they are lost. An SVG file does so at the resolution of the screen,
 * so that its lines stay sharp.
 */
export class FilePicture {
  /** Times the screen's resolution. */
  detail = 1;
  private maySharpen: boolean;

  private constructor(
    private readonly place: ImagePlace,
    readonly head: PictureHead,
    public bitmap: ImageBitmap | null,
  ) {
    this.maySharpen = head.isVector && head.width * head.height <= MAX_SHARPENED_AREA;
  }

  /** The browser draws it beforehand, on another thread: a large picture would hold up a frame many times over. */
  static async load(file: Uint8Array<ArrayBuffer>, scale: number): Promise<FilePicture> {
    if (isVector(file)) {
      const head = { ...imageHead(file), isVector: true };
      const place = await placeVector(new TextDecoder().decode(file), head);
      return new FilePicture(place, head, await bitmapOf(place, head, scale));
    }
    const image = new Image();
    image.src = URL.createObjectURL(new Blob([file]));
    // Decoded or not, the image has read its file.
    await image.decode().finally(() => URL.revokeObjectURL(image.src));
    const head = { width: image.naturalWidth, height: image.naturalHeight, isVector: false };
    const place = { image, x: 0, y: 0 };
    return new FilePicture(place, head, await bitmapOf(place, head, scale));
  }

  /** Draws it once more, finer, because it is shown enlarged. `onDone` is called only if that came about. */
  sharpen(scale: number, onDone: () => void): void {
    if (!this.maySharpen) return;
    this.maySharpen = false;
    void bitmapOf(this.place, this.head, scale * ENLARGED_DETAIL).then((bitmap) => {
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
    const { image, x, y } = this.place;
    const pen = canvas.getContext('2d', { willReadFrequently: true });
    pen?.drawImage(image, x, y, this.head.width, this.head.height, 0, 0, width, height);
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

function bitmapOf({ image, x, y }: ImagePlace, head: PictureHead, scale: number): Promise<ImageBitmap | null> {
  const [resizeWidth, resizeHeight] = pixelSize(head, scale);
  const options = { resizeWidth, resizeHeight, resizeQuality: 'high', premultiplyAlpha: 'premultiply' } as const;
  return createImageBitmap(image, x, y, head.width, head.height, options).catch(() => null);
}

function pixelSize({ width, height, isVector }: PictureHead, wanted: number): [width: number, height: number] {
  if (!isVector) return [width, height];
  const scale = width * height > LARGE_AREA ? Math.min(wanted, LARGE_SCALE) : wanted;
  return [Math.max(1, Math.ceil(width * scale)), Math.max(1, Math.ceil(height * scale))];
}
