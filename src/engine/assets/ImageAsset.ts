import { Texture2D } from './Texture2D';

/** A picture loaded by its address, outside of bundles. `new SpriteFrame(image)` makes it drawable. */
export class ImageAsset extends Texture2D {}
