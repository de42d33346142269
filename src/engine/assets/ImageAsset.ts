import { Texture2D } from './Texture2D';

/** A picture fetched by its address, outside every bundle; `new SpriteFrame(image)` makes it drawable. */
export class ImageAsset extends Texture2D {}
