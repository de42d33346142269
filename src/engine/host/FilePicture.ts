import { type ImageHead, imageHead, isVector } from './imageHead';
import { cutsVectors, type ImagePlace, placeVector } from './vectorPlaces';

/** The pixels of an enlarged picture, each way, to those of one at its own size. */
const ENLARGED_DETAIL = 1.5;
/** A card's. Larger pictures are grounds, which may be soft and would cost much memory. */
const MAX_SHARPENED_AREA = 256 * 352;
/** Grounds and the sheets of skeletons, which are shown at half their size. */
const LARGE_AREA = 2 ** 18;
/** Their pixels for each of their own. */
const LARGE_SCALE = 1;

type Size = [width: number, height: number];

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
      // The answer is there when the first picture has been read.
      void cutsVectors();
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

  /** Drawn now if the screen has changed since it was loaded, or the browser makes no bitmaps of its kind. */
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
  // The hint keeps the canvas off the graphics card: one of its own for each picture costs more than it saves.
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  pen?.drawImage(image, x, y, head.width, head.height, 0, 0, width, height);
  return canvas;
}

function pixelSize({ width, height, isVector }: PictureHead, wanted: number): Size {
  if (!isVector) return [width, height];
  const scale = width * height > LARGE_AREA ? Math.min(wanted, LARGE_SCALE) : wanted;
  return [Math.max(1, Math.ceil(width * scale)), Math.max(1, Math.ceil(height * scale))];
}
