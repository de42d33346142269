import type { TextureSource, TextureView } from '../assets/Texture2D';
import { GameScreen } from '../camera/GameScreen';
import { type ImageHead, imageHead, isVector } from './imageHead';
import { VectorPicture } from './VectorPicture';

export interface DecodedImage extends ImageHead {
  source: TextureSource;
  view?: TextureView;
}

/** Makes a picture out of the bytes of its file. Without a screen only its size comes out. */
export class HostImage {
  static decode: (file: Uint8Array<ArrayBuffer>) => Promise<DecodedImage> =
    typeof document === 'undefined' ? HostImage.measure : HostImage.draw;
  /** Hands the pixels to whoever draws; the screen fills it when it starts. */
  static upload: (bitmap: ImageBitmap) => Promise<TextureView> | undefined = () => undefined;

  private static async measure(file: Uint8Array): Promise<DecodedImage> {
    return { ...imageHead(file), source: null };
  }

  private static async draw(file: Uint8Array<ArrayBuffer>): Promise<DecodedImage> {
    if (isVector(file)) {
      const head = imageHead(file);
      const source = await VectorPicture.load(file, head, GameScreen.scale);
      const view = source.bitmap ? await HostImage.upload(source.bitmap) : undefined;
      // It would be in memory twice; what is lost is drawn anew.
      if (view) source.bitmap?.close();
      return { ...head, source, view };
    }
    const source = await createImageBitmap(new Blob([file]));
    return { width: source.width, height: source.height, source, view: await HostImage.upload(source) };
  }
}
