import { type ImageHead, imageHead, isVector } from './imageHead';
import { cutsVectors, type ImagePlace, placeVector } from './vectorPlaces';

/** Enlarged pictures get this many times as many pixels per side. */
const ENLARGED_DETAIL = 1.5;
/** Area of a card. Larger pictures stay as they are: they are backgrounds, and would need much memory. */
const MAX_SHARPENED_AREA = 256 * 352;
/** Pictures from this area on are backgrounds and the sheets of skeletons, which are shown at half of their size. */
const LARGE_AREA = 2 ** 18;
/** Pixels of such a picture per pixel of its file. */
const LARGE_SCALE = 1;

type Size = [width: number, height: number];

interface PictureHead extends ImageHead {
  isVector: boolean;
}

/**
 * A picture file that can be turned into pixels again if these are lost. An SVG file gets the screen's resolution, so
 * that its lines are sharp.
 */
export class FilePicture {
  /** Factor to the screen's resolution. */
  detail = 1;
  private maySharpen: boolean;

  private constructor(
    private readonly place: ImagePlace,
    readonly head: PictureHead,
    public bitmap: ImageBitmap | null,
  ) {
    this.maySharpen = head.isVector && head.width * head.height <= MAX_SHARPENED_AREA;
  }

  /** The browser draws the picture beforehand, on another thread, as a large one would delay frames. */
  static async load(file: Uint8Array<ArrayBuffer>, scale: number): Promise<FilePicture> {
    if (isVector(file)) {
      // Started now, so that the answer is there when the first picture has been read.
      void cutsVectors();
      const head = { ...imageHead(file), isVector: true };
      const place = await placeVector(new TextDecoder().decode(file), head);
      return new FilePicture(place, head, await bitmapOf(place, head, scale));
    }
    const image = new Image();
    image.src = URL.createObjectURL(new Blob([file]));
    // Whether decoding works or fails, the image has read its file by then.
    await image.decode().finally(() => URL.revokeObjectURL(image.src));
    const head = { width: image.naturalWidth, height: image.naturalHeight, isVector: false };
    const place = { image, x: 0, y: 0 };
    return new FilePicture(place, head, await bitmapOf(place, head, scale));
  }

  /** Draws the picture again with more pixels, as it is shown enlarged. `onDone` is called only if that has worked. */
  sharpen(scale: number, onDone: () => void): void {
    if (!this.maySharpen) return;
    this.maySharpen = false;
    void bitmapOf(this.place, this.head, scale * ENLARGED_DETAIL).then((bitmap) => {
      // Meanwhile the picture may have been closed.
      if (!bitmap || !this.bitmap) return bitmap?.close();
      this.bitmap.close();
      this.bitmap = bitmap;
      this.detail = ENLARGED_DETAIL;
      onDone();
    });
  }

  /** The pixels. They are drawn now if the screen has changed, or if the browser can't make bitmaps of this kind. */
  pixels(scale: number): ImageBitmap | HTMLCanvasElement {
    const size = pixelSize(this.head, scale * this.detail);
    if (this.bitmap?.width === size[0] && this.bitmap.height === size[1]) return this.bitmap;
    return drawn(this.place, this.head, size);
  }

  widthAt(scale: number): number {
    return pixelSize(this.head, scale * this.detail)[0] - 1;
  }

  close(): void {
    this.bitmap?.close();
    this.bitmap = null;
  }
}

async function bitmapOf(place: ImagePlace, head: PictureHead, scale: number): Promise<ImageBitmap | null> {
  const size = pixelSize(head, scale);
  const options = { resizeQuality: 'high', premultiplyAlpha: 'premultiply' } as const;
  try {
    if (head.isVector && !(await cutsVectors())) return await createImageBitmap(drawn(place, head, size), options);
    const { image, x, y } = place;
    const [resizeWidth, resizeHeight] = size;
    return await createImageBitmap(image, x, y, head.width, head.height, { ...options, resizeWidth, resizeHeight });
  } catch {
    return null;
  }
}

function drawn({ image, x, y }: ImagePlace, head: PictureHead, [width, height]: Size): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  // With this hint the canvas isn't kept on the graphics card, which would cost more than it saves.
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  pen?.drawImage(image, x, y, head.width, head.height, 0, 0, width, height);
  return canvas;
}

function pixelSize({ width, height, isVector }: PictureHead, wanted: number): Size {
  if (!isVector) return [width, height];
  const scale = width * height > LARGE_AREA ? Math.min(wanted, LARGE_SCALE) : wanted;
  return [Math.max(1, Math.ceil(width * scale)), Math.max(1, Math.ceil(height * scale))];
}
