import type { TextureSource, TextureView } from '../assets/Texture2D';
import { GameScreen } from '../camera/GameScreen';
import { FilePicture } from './FilePicture';
import { type ImageHead, imageHead } from './imageHead';

export interface DecodedImage extends ImageHead {
  source: TextureSource;
  view?: TextureView;
}

/** Makes a picture from the bytes of its file. Without a screen it has only a size. */
export class HostImage {
  static decode: (file: Uint8Array<ArrayBuffer>) => Promise<DecodedImage> =
    typeof document === 'undefined' ? HostImage.measure : HostImage.draw;
  /** Sends the pixels to the drawing back-end. The screen sets this when it starts. */
  static upload: (bitmap: ImageBitmap) => Promise<TextureView> | undefined = () => undefined;

  private static async measure(file: Uint8Array): Promise<DecodedImage> {
    return { ...imageHead(file), source: null };
  }

  private static async draw(file: Uint8Array<ArrayBuffer>): Promise<DecodedImage> {
    const source = await FilePicture.load(file, GameScreen.scale);
    const view = source.bitmap ? await HostImage.upload(source.bitmap) : undefined;
    // Closed, as it would be in memory twice. If the graphics lose their copy, the picture is drawn again.
    if (view) source.bitmap?.close();
    return { ...source.head, source, view };
  }
}
