import type { TextureSource, TextureView } from '../assets/Texture2D';
import { GameScreen } from '../camera/GameScreen';
import { FilePicture } from './FilePicture';
import { type ImageHead, imageHead } from './imageHead';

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
    const source = await FilePicture.load(file, GameScreen.scale);
    const view = source.bitmap ? await HostImage.upload(source.bitmap) : undefined;
    // Kept as well, the picture would be in memory twice; if the screen loses its copy, it is drawn anew.
    if (view) source.bitmap?.close();
    return { ...source.head, source, view };
  }
}
