import { Asset } from './Asset';
import { Texture2D } from './Texture2D';

export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The borders that keep their size when a sliced sprite is stretched. */
export interface SliceInsets {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

export interface SpriteFrameOptions {
  /** The visible part of the texture, y down. The default is the whole texture. */
  rect?: Rect;
  /** Size of the picture before its transparent borders were removed, and the place of the rest in it, y down. */
  original?: { width: number; height: number; x: number; y: number };
  insets?: Partial<SliceInsets>;
  /** Texels per design unit: 2 for a picture drawn at twice its size. */
  resolution?: number;
}

/** A picture for sprites: a part of a texture, with its size in design units. It keeps the texture loaded. */
export class SpriteFrame extends Asset {
  readonly rect: Rect;
  readonly insets: SliceInsets;
  /** Size in design units. */
  readonly width: number;
  readonly height: number;
  /** Size before trimming, and the trimmed part's place in it from the top-left corner. */
  readonly originalWidth: number;
  readonly originalHeight: number;
  readonly offsetX: number;
  readonly offsetY: number;

  constructor(
    readonly texture: Texture2D = new Texture2D(),
    options: SpriteFrameOptions = {},
  ) {
    super();
    texture.addRef();
    const resolution = options.resolution ?? 1;
    this.rect = options.rect ?? { x: 0, y: 0, width: texture.width, height: texture.height };
    this.width = this.rect.width / resolution;
    this.height = this.rect.height / resolution;
    this.originalWidth = options.original?.width ?? this.width;
    this.originalHeight = options.original?.height ?? this.height;
    this.offsetX = options.original?.x ?? 0;
    this.offsetY = options.original?.y ?? 0;
    this.insets = { left: 0, right: 0, top: 0, bottom: 0, ...options.insets };
  }

  override destroy(): void {
    if (this.isValid) this.texture.decRef();
    super.destroy();
  }
}
