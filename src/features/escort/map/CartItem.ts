import { Animation } from '#engine/animation/Animation';
import { App } from '#framework/App';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { animated, image, label } from '#ui/layout/pieces';
import type { Journey, Move, Route } from './journey';

const TROT = 'cart_trot';

defineClip(TROT, {
  duration: 0.5,
  wrapMode: 'loop',
  tracks: {
    '': {
      '+y': [
        [0, 0],
        [0.14, 4, 'sineInOut'],
        [0.26, 0, 'sineInOut'],
        [0.38, 3, 'sineInOut'],
        [0.5, 0, 'sineInOut'],
      ],
    },
  },
});

const CartItemH = bind(
  CBaseView,
  {
    /** Under the player's own. */
    haloImg: image('drop_halo', { x: 0, y: 16, w: 208, h: 120, visible: false }),
    turnImg: animated(image('', { x: 0, y: 34, w: 120, h: 86 }), TROT),
    nameTF: label('', { x: 0, y: 92, size: TypeSize.small, ...ON_PICTURE, bold: true }),
  },
  // Its place on the map is that of the wheels.
  { w: 112, h: 88, anchorY: 0.1 },
);

/** A cart that goes its way on a map by itself. What else is seen of it, the mode's own item adds. */
export class CartItem<Cart extends Route> extends CartItemH {
  cart: Cart | undefined;

  override onShow(): void {
    this.turnImg.getComponent(Animation)?.play();
  }

  override onHide(): void {
    App.Tween.clearAll(this.node);
  }

  /** The same cart may come with a new record: then it only draws, and goes on. */
  show(cart: Cart): void {
    this.cart = cart;
    this.draw(cart);
  }

  travel({ x, y, moves }: Journey): void {
    App.Tween.clearAll(this.node);
    this.node.pos(x, y);
    this.go(moves, 0);
  }

  /** Writes what is known of the cart. */
  protected draw(_cart: Cart): void {}

  private go(moves: readonly Move[], index: number): void {
    const move = moves[index];
    if (!move) return;
    const { x, y, ms } = move;
    if (x !== this.node.x) this.turnImg.scaleX = x > this.node.x ? 1 : -1;
    App.Tween.to(this.node, { x, y }, ms, null, () => this.go(moves, index + 1));
  }
}
