import { component } from '#engine/scene/ClassRegistry';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, progress, repeat } from '#ui/layout/pieces';

const WIDTH = 560;

const CartStopH = bind(CBaseView, { dotImg: image('cart_stop', { w: 20, h: 20 }) });

@component('CartStop')
class CartStop extends CartStopH {}

const CartProgressH = bind(
  CBaseView,
  {
    bar: progress({ x: 0, y: -24, w: WIDTH, h: 16 }),
    dotBox: repeat(() => CartStop, { flow: 'box', x: 0, y: -24 }),
    cartImg: image('', { x: 0, y: 12, w: 84, h: 60 }),
  },
  { w: WIDTH + 80, h: 88 },
);

interface Passage {
  /** Strongholds on the way, both ends included. */
  stops: number;
  /** The picture of the cart. */
  picture: string;
  startTime: number;
  endTime: number;
}

/** How far the player's cart has come: it rolls along a bar with a dot for each stronghold. */
@component('CartProgress')
export class CartProgress extends CartProgressH {
  private shown = '';

  override onHide(): void {
    this.shown = '';
  }

  /** Called again for the same way it changes nothing. */
  show({ stops, picture, startTime, endTime }: Passage): void {
    const key = `${stops} ${startTime} ${endTime}`;
    if (key === this.shown) return;
    this.shown = key;
    this.cartImg.skin = picture;
    this.dotBox.show(
      Array.from({ length: stops }, (_, index) => index / (stops - 1 || 1)),
      (dot, share) => dot.node.pos((share - 0.5) * WIDTH, 0),
    );
    this.timer.frameLoop(1, this, this.roll, [startTime, endTime]);
    this.roll(startTime, endTime);
  }

  /** By the clock, which runs on while the game rests. */
  private roll(startTime: number, endTime: number): void {
    const leftMs = Math.max(0, endTime - TimerMgr.time);
    this.bar.progress = 1 - leftMs / (endTime - startTime || 1);
    this.cartImg.node.x = (this.bar.progress - 0.5) * WIDTH;
  }
}
