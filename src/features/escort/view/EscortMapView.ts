import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { TimerMgr } from '#framework/time/TimerMgr';
import { EscortMapConfigLO } from '#tables/escort/EscortMapConfigLO';
import { bind, createView } from '#ui/layout/bind';
import { countdown, label, row } from '#ui/layout/pieces';
import { EscortModule } from '../EscortModule';
import { ASIDE_ON_LAND, CAPTION, CartItem, ON_LAND } from '../map/CartItem';
import { CartMapView } from '../map/CartMapView';
import { ESCORT_LAND } from '../map/escortLand';
import { cartPicture } from '../pictures';
import type { SilverCart } from '../records';
import { EscortRewardWin } from './EscortRewardWin';
import { EscortWaylayWin } from './EscortWaylayWin';

const isOwn = ({ playerBaseVo }: SilverCart) => EscortModule.ins.isOwnId(playerBaseVo.id);

const EscortCartItemH = bind(CartItem<SilverCart>, {
  captionBox: row({ ...CAPTION, live: true }, { nameTF: label('', ON_LAND), timeTF: countdown('$1', ASIDE_ON_LAND) }),
});

/** A player's silver cart. */
@component('EscortCartItem')
class EscortCartItem extends EscortCartItemH {
  override onInit(): void {
    this.setTap(() => this.open());
  }

  protected override draw(cart: SilverCart): void {
    this.turnImg.skin = cartPicture(cart.quality);
    this.nameTF.text = cart.playerBaseVo.name;
    this.timeTF.set(cart.endTime);
  }

  private open(): void {
    const { cart } = this;
    if (!cart) return;
    const isOver = cart.endTime < TimerMgr.time;
    if (isOwn(cart)) {
      if (isOver) EscortRewardWin.openUI();
    } else if (isOver) App.tips.toast('不可劫持该货物');
    else EscortWaylayWin.openUI(cart);
  }
}

/** The roads with the carts of all players. */
@component('EscortMapView')
export class EscortMapView extends CartMapView<SilverCart> {
  protected override readonly land = ESCORT_LAND;

  protected override get legMs(): number {
    return EscortModule.ins.deuceMinute;
  }

  protected override keyOf({ playerBaseVo }: SilverCart) {
    return playerBaseVo.id;
  }

  protected override isOwn(cart: SilverCart): boolean {
    return isOwn(cart);
  }

  protected override get road() {
    return EscortMapConfigLO.getAll();
  }

  protected override makeItem(): EscortCartItem {
    return createView(EscortCartItem);
  }
}
