import { Animation } from '#engine/animation/Animation';
import { App } from '#framework/App';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { animated, image } from '#ui/layout/pieces';
import type { Spot } from './CartLand';
import type { Journey, Move, Route } from './journey';
import type { Passer } from './makeRoom';

const TROT = 'cart_trot';
const BECKON = 'cart_beckon';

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

defineClip(BECKON, {
  duration: 1.2,
  wrapMode: 'loop',
  tracks: {
    '': {
      '+y': [
        [0, 0],
        [0.6, 10, 'sineInOut'],
        [1.2, 0, 'sineInOut'],
      ],
    },
  },
});

/** What is written below a cart: ink on the land, as on a painted map. */
export const ON_LAND = { size: TypeSize.small, color: Look.ink, stroke: '#f6edd4' } as const;
/** The part of that line that counts less. */
export const ASIDE_ON_LAND = { ...ON_LAND, color: Look.fadedInk } as const;
/** Where that line is, seen from the wheels. */
export const CAPTION = { x: 0, y: -18, h: 28, gap: 6 } as const;

const OWN_SCALE = 1.25;

const CartItemH = bind(
  CBaseView,
  {
    /** The halo, the mark and the plate are only for the player's own cart. */
    haloImg: image('cart_halo', { x: 0, y: 4, w: 184, h: 64, visible: false }),
    turnImg: animated(image('', { x: 0, y: 34, w: 112, h: 80 }), TROT),
    markImg: animated(image('cart_own', { x: 0, y: 132, w: 56, h: 64, visible: false }), BECKON),
    plateImg: image('cart_plate', { x: 0, y: CAPTION.y, w: 208, h: 36, stretch: true, visible: false }),
  },
  // Its place on the map is that of the wheels; what is written below them takes a tap, too.
  { w: 128, h: 112, anchorY: 0.3 },
);

/** A cart that goes its way on a map by itself. What is written below it, the mode's own item adds. */
export class CartItem<Cart extends Route> extends CartItemH implements Passer {
  cart: Cart | undefined;
  readonly at = { x: 0, y: 0 };
  readonly aside = { x: 0, y: 0 };
  isFirst = false;

  override onShow(): void {
    this.turnImg.getComponent(Animation)?.play();
    this.markImg.getComponent(Animation)?.play();
  }

  override onHide(): void {
    App.Tween.clearAll(this.at);
    App.Tween.clearAll(this.aside);
  }

  /** The player's own is larger, lit, and pointed at. */
  setOwn(isOwn: boolean): void {
    this.isFirst = isOwn;
    this.haloImg.visible = this.markImg.visible = this.plateImg.visible = isOwn;
    this.turnImg.size(112 * (isOwn ? OWN_SCALE : 1), 80 * (isOwn ? OWN_SCALE : 1));
    this.turnImg.y = isOwn ? 42 : 34;
  }

  /** The same cart may come with a new record: then it only draws, and goes on. */
  show(cart: Cart): void {
    this.cart = cart;
    this.draw(cart);
  }

  travel({ x, y, moves }: Journey): void {
    App.Tween.clearAll(this.at);
    Object.assign(this.at, { x, y });
    this.stepAside({ x: 0, y: 0 }, 0);
    this.go(moves, 0);
  }

  /** Moves the cart off the road, or back onto it. */
  stepAside({ x, y }: Spot, ms: number): void {
    App.Tween.clearAll(this.aside);
    if (ms > 0 && (x !== this.aside.x || y !== this.aside.y)) {
      App.Tween.to(this.aside, { x, y, update: () => this.place() }, ms);
    } else {
      Object.assign(this.aside, { x, y });
      this.place();
    }
  }

  /** Writes what is known of the cart. */
  protected draw(_cart: Cart): void {}

  /** 1 when it goes to the right, else -1. */
  protected turn(side: 1 | -1): void {
    this.turnImg.scaleX = side;
  }

  private go(moves: readonly Move[], index: number): void {
    const move = moves[index];
    if (!move) return;
    const { x, y, ms } = move;
    if (x !== this.at.x) this.turn(x > this.at.x ? 1 : -1);
    App.Tween.to(this.at, { x, y, update: () => this.place() }, ms, null, () => this.go(moves, index + 1));
  }

  private place(): void {
    this.node.pos(this.at.x + this.aside.x, this.at.y + this.aside.y);
  }
}
