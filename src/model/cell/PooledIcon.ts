import { Node } from '#engine/scene/Node';
import { RenderLayer } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { NXImage } from '#ui/widgets/NXImage';

/** A small picture from the pool, such as a mark on a cell or a star. */
export class PooledIcon extends Node {
  readonly image: NXImage;

  constructor(skin = '') {
    super('PooledIcon');
    this.layer = RenderLayer.UI_2D;
    this.image = this.addComponent(NXImage);
    if (skin) this.image.skin = skin;
  }

  /** The caller places the image; releasing it gives the node back. */
  static Get(skin: string): NXImage {
    const { image } = App.pool.get(PooledIcon);
    image.skin = skin;
    return image;
  }

  override release(): this {
    if (!this.isValid) return this;
    this.removeSelf();
    App.pool.recover(this);
    return this;
  }

  disposeObj(): void {
    this.image.skin = '';
    // If the icon has flown as a reward, its size was fixed.
    this.image.sizeMode = 'trimmed';
    this.pos(0, 0).scaleXY(1, 1);
    this.visible = true;
  }
}
