import type { FilePicture } from '../host/FilePicture';
import { Asset } from './Asset';

/** What a browser can draw. A texture in a test has none. */
export type TextureSource = FilePicture | HTMLCanvasElement | null;

/** The drawing back-end's object for a texture, which is destroyed with it. */
export interface TextureView {
  destroy(): void;
}

/** A picture in memory. Sprite frames show all or a part of it. */
export class Texture2D extends Asset {
  constructor(
    readonly width = 0,
    readonly height = 0,
    public source: TextureSource = null,
    public view: TextureView | null = null,
  ) {
    super();
  }

  override destroy(): void {
    this.view?.destroy();
    this.view = null;
    // Closed, as a browser otherwise frees an unused bitmap much later.
    if (this.source && 'close' in this.source) this.source.close();
    this.source = null;
    super.destroy();
  }
}
