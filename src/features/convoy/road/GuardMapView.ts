import { component } from '#engine/scene/ClassRegistry';
import { ASIDE_ON_LAND, CAPTION, CartItem, ON_LAND } from '#features/escort/map/CartItem';
import { CartMapView } from '#features/escort/map/CartMapView';
import { cartPicture } from '#features/escort/pictures';
import { viewGuild } from '#features/ranking/ranked';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { CorpsFlagBaseCell } from '#model/guild/CorpsFlagBaseCell';
import { GuardMapConfigLO } from '#tables/convoy/GuardMapConfigLO';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { bind, createView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, progress, row, view } from '#ui/layout/pieces';
import { type ConvoyCart, legMs } from '../ConvoyCart';
import { CONVOY_LAND } from '../convoyLand';
import { systemCartName } from '../convoyTexts';
import { GuardModule } from '../GuardModule';
import { GuardNetCmd } from '../GuardNetCmd';
import { GuardInterceptView } from './GuardInterceptView';

const GuardCartItemH = bind(CartItem<ConvoyCart>, {
  hpBar: progress({ x: 0, y: -6, w: 88, h: 10 }),
  captionBox: row(
    { ...CAPTION, y: CAPTION.y - 6, live: true },
    {
      nameTF: label('', ON_LAND),
      numTF: label('', ASIDE_ON_LAND),
      hpTF: label('', { ...ON_LAND, color: Look.cinnabar }),
    },
  ),
  flagView: view(() => CorpsFlagBaseCell, { x: -60, y: 60, scale: 0.42 }),
});

/** A convoy on the road. One that belongs to no guild has no flag. */
@component('GuardCartItem')
export class GuardCartItem extends GuardCartItemH {
  override onInit(): void {
    this.plateImg.y = this.captionBox.y;
    this.setTap(() => this.open());
    this.flagView.setTap(() => viewGuild(this.cart?.info.corpsId));
  }

  protected override draw(cart: ConvoyCart): void {
    const { corpsIconInfo, curHp, maxHp, playerGuardSize } = cart.info;
    const quality = cart.guardGoodsLo?.quality ?? 0;
    const hpShare = Math.min(1, curHp / maxHp);
    this.turnImg.skin = cartPicture(quality);
    this.nameTF.text = cart.isSystem ? systemCartName(quality) : (corpsIconInfo?.name ?? '');
    this.flagView.visible = !cart.isSystem && !!corpsIconInfo;
    if (corpsIconInfo) this.flagView.setData(corpsIconInfo);
    this.hpBar.progress = hpShare;
    // A full bar needs no number.
    this.hpTF.text = hpShare < 1 ? StringUtil.num2Per(hpShare) : '';
    this.numTF.text = cart.isSystem ? '' : `${playerGuardSize}/${cart.guardGoodsLo?.playerGuardSize ?? 0}`;
  }

  /** The flag goes behind the wagon. */
  protected override turn(side: 1 | -1): void {
    super.turn(side);
    this.flagView.x = -60 * side;
  }

  /** Asks for the cart as it is now first: another player may have been faster. */
  private open(): void {
    const id = this.cart?.id;
    if (id === undefined) return;
    const open = ifStillHere(() => GuardInterceptView.openUI(id));
    GuardNetCmd.ins.viewGoodsInfo(id, () => {
      if (GuardModule.ins.carts.find(id)) open();
      else App.tips.toast('镖车已被劫走');
    });
  }
}

/** The road with the convoys of all guilds. */
@component('GuardMapView')
export class GuardMapView extends CartMapView<ConvoyCart> {
  protected override readonly land = CONVOY_LAND;

  protected override get legMs(): number {
    return legMs();
  }

  protected override keyOf({ id }: ConvoyCart) {
    return id;
  }

  protected override isOwn(cart: ConvoyCart): boolean {
    return GuardModule.ins.isOwn(cart);
  }

  protected override get road() {
    return GuardMapConfigLO.getAll();
  }

  protected override makeItem(): GuardCartItem {
    return createView(GuardCartItem);
  }
}
