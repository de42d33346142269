import { ScrollView } from '#engine/controls/ScrollView';
import { Mask } from '#engine/render/Mask';
import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, image, label, repeat, stack } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import type { CartItem } from './CartItem';
import { type CartLand, doorOf, placeOf } from './CartLand';
import { type Journey, journeyOf, type Route } from './journey';
import { makeRoom } from './makeRoom';

const SORT_MS = 1000;
/** How often the land follows a cart. Carts are slow: it moves by less than a unit each time. */
const FOLLOW_MS = 100;
/** The upright sign with a stronghold's name stands on that side of its building where no road comes by. */
const SIGN = { aside: 128, up: 56 };

const PlaceSignH = bind(CBaseView, {
  signBox: backed(
    stack({ x: 0, y: 0, w: 36, h: 112 }, { nameTF: label('', { size: TypeSize.small, color: Look.paper }) }),
    LookPicture.plate,
  ),
});

@component('PlaceSign')
class PlaceSign extends PlaceSignH {}

const CartMapViewH = bind(CBaseView, {
  landBox: box(
    { x: 0, y: 0 },
    {
      landImg: image('', { x: 0, y: 0 }),
      signBox: repeat(() => PlaceSign, { flow: 'box', x: 0, y: 0 }),
      cartBox: box({ x: 0, y: 0 }),
    },
  ),
});

/** A land under the player's finger, and the carts of everybody on its roads. A mode says whose carts they are. */
export abstract class CartMapView<Cart extends Route> extends CartMapViewH {
  protected abstract readonly land: CartLand;
  private readonly shown = new Map<string, CartItem<Cart>>();
  private readonly spare: CartItem<Cart>[] = [];
  /** Carts that have still to be placed: one appears in each frame. */
  private waiting: Cart[] = [];
  private scroller!: ScrollView;
  /** Whether the player's cart is kept in sight. It is until the player looks elsewhere. */
  private isFollowing = false;
  /** From the game's timer to the server's clock. It grows while the game rests and the carts don't. */
  private timeAhead = 0;

  /** What a cart takes from one stronghold to the next. */
  protected abstract get legMs(): number;
  /** What tells carts apart: of several with one key the latest is seen. */
  protected abstract keyOf(cart: Cart): Id;
  protected abstract isOwn(cart: Cart): boolean;
  /** All strongholds, as they follow one another on the road. */
  protected abstract get road(): readonly { id: number; name: string }[];
  protected abstract makeItem(): CartItem<Cart>;

  override onInit(): void {
    const { land, road } = this;
    this.landBox.size(land.w, land.h);
    this.landImg.skin = land.picture;
    this.signBox.show(Object.entries(land.strongholds), (sign, [id, place]) => {
      const door = doorOf(place);
      sign.node.pos(door.x + Math.sign(door.x) * SIGN.aside, door.y + SIGN.up);
      const name = road.find((stronghold) => placeOf(land, road, stronghold.id) === Number(id))?.name;
      sign.nameTF.text = [...(name ?? '')].join('\n');
      sign.signBox.h = sign.nameTF.h + 16;
      sign.node.visible = sign.nameTF.text !== '';
    });
    this.node.addComponent(Mask);
    this.scroller = this.node.addComponent(ScrollView);
    Object.assign(this.scroller, { elastic: false, content: this.landBox });
    this.node.on(NodeEvent.SIZE_CHANGED, this, () => this.centreOnOwn());
    this.node.on(NodeEvent.TOUCH_START, this, () => {
      this.isFollowing = false;
    });
  }

  override onShow(): void {
    this.timeAhead = timeAhead();
    this.timer.loop(SORT_MS, this, () => this.arrange(this.catchUp() ? 0 : SORT_MS));
    this.timer.loop(FOLLOW_MS, this, this.follow);
  }

  override onHide(): void {
    this.waiting = [];
    for (const item of [...this.shown.values(), ...this.spare]) item.node.destroy();
    this.shown.clear();
    this.spare.length = 0;
  }

  /** All that are on the road, the latest last. Those that are seen already go on undisturbed. */
  showCarts(carts: readonly Cart[]): void {
    const left = new Map(carts.filter(isRunning).map((cart) => [`${this.keyOf(cart)}`, cart]));
    let room = App.appInfo.checkLowPhone() ? 15 : 30;
    for (const [key, item] of [...this.shown]) {
      const cart = left.get(key);
      if (!cart || !isSameRun(cart, item.cart)) {
        this.remove(key);
        continue;
      }
      item.show(cart);
      left.delete(key);
      if (!this.isOwn(cart)) room--;
    }
    const latest = [...left.values()].reverse();
    const others = latest.filter((cart) => !this.isOwn(cart));
    this.waiting = [...latest.filter((cart) => this.isOwn(cart)), ...others.slice(0, Math.max(0, room))];
    if (this.waiting.length > 0) this.timer.frameLoop(1, this, this.placeNext);
  }

  /** Brings the player's cart into the middle; without one on the road, the middle of the land. */
  centreOnOwn(seconds = 0): void {
    this.scroller.centreOn(this.ownItem ?? this.landBox, seconds);
    this.isFollowing = true;
  }

  private follow(): void {
    const own = this.isFollowing && !this.scroller.isScrolling && this.ownItem;
    if (own) this.scroller.centreOn(own);
  }

  private placeNext(): void {
    const cart = this.waiting.shift();
    if (this.waiting.length === 0) {
      this.timer.clear(this, this.placeNext);
      this.timer.frameOnce(1, this, () => this.arrange(0));
    }
    const journey = cart && this.journeyOf(cart);
    if (!journey) return;
    const item = this.spare.pop() ?? this.makeItem();
    this.shown.set(`${this.keyOf(cart)}`, item);
    this.cartBox.addChildLast(item);
    item.node.active = true;
    item.setOwn(this.isOwn(cart));
    item.show(cart);
    item.travel(journey);
    if (this.isOwn(cart)) this.centreOnOwn();
  }

  private journeyOf({ paths: strongholds, endTime }: Cart): Journey | undefined {
    const { land, road } = this;
    const paths = strongholds.map((stronghold) => placeOf(land, road, stronghold));
    return journeyOf(land, { paths, endTime }, this.legMs, TimerMgr.time);
  }

  /** After a rest of the game, or a correction of its clock, the carts go on from where they are by now. */
  private catchUp(): boolean {
    if (Math.abs(timeAhead() - this.timeAhead) < SORT_MS) return false;
    this.timeAhead = timeAhead();
    for (const item of this.shown.values()) {
      const journey = item.cart && this.journeyOf(item.cart);
      if (journey) item.travel(journey);
    }
    return true;
  }

  private remove(key: string): void {
    const item = this.shown.get(key);
    if (!item) return;
    this.shown.delete(key);
    this.spare.push(item);
    item.cart = undefined;
    item.node.active = false;
  }

  /** Carts make room for each other. The nearer one lies over the farther one, and the player's own over all. */
  private arrange(ms: number): void {
    const items = [...this.shown.values()];
    for (const [index, aside] of makeRoom(items).entries()) items[index]?.stepAside(aside, ms);
    UIUtil.sortByPositionY(this.cartBox);
    const own = this.ownItem;
    if (own) own.node.setSiblingIndex(this.cartBox.children.length - 1);
  }

  private get ownItem(): CartItem<Cart> | undefined {
    return [...this.shown.values()].find(({ cart }) => cart && this.isOwn(cart));
  }
}

const timeAhead = () => TimerMgr.time - App.timer.currTimer;

const isRunning = ({ endTime }: Route) => endTime > TimerMgr.time;

/** Whether a cart is still on the journey that is shown: the next one of its owner begins anew. */
function isSameRun(cart: Route, shown: Route | undefined): boolean {
  return cart.endTime === shown?.endTime && `${cart.paths}` === `${shown.paths}`;
}
