import type { FilePicture } from '../host/FilePicture';
import { Asset } from './Asset';

/** What a browser can draw from; a texture in a test has none. */
export type TextureSource = FilePicture | HTMLCanvasElement | null;

/** The drawing back-end's own object for a texture; it goes together with the texture. */
export interface TextureView {
  destroy(): void;
}

/** One picture in memory. Sprite frames show it or a part of it. */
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
    // The browser frees a bitmap long after nobody knows it any more, unless it is told.
    if (this.source && 'close' in this.source) this.source.close();
    this.source = null;
    super.destroy();
  }
}
