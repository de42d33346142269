import { component } from '#engine/scene/ClassRegistry';
import { GiftRow, type GiftRowData } from '#features/activity/gift/GiftRow';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { closeWithGuild } from '#features/guild/closeWithGuild';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { costMarkup } from '#model/reward/costMarkup';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { GuardBodyguardConfigLO } from '#tables/convoy/GuardBodyguardConfigLO';
import { GuardInsuranceConfigLO } from '#tables/convoy/GuardInsuranceConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import { CBaseView } from '#ui/base/CBaseView';
import { NamedTab } from '#ui/frames/NamedTab';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { countdown, image, label, list, progress, row } from '#ui/layout/pieces';
import type { VList } from '#ui/list/VList';
import { NoRemindConfirmWin } from '#ui/windows/NoRemindConfirmWin';
import { NoRemindType } from '#ui/windows/NoRemindType';
import type { ConvoyCart } from '../ConvoyCart';
import { bodyguardName } from '../convoyTexts';
import { GuardModule } from '../GuardModule';
import { GuardMsg } from '../GuardMsg';
import { GuardNetCmd } from '../GuardNetCmd';

const CHANGES = [GuardMsg.GUARD_ESCORT_UPDATE, GuardMsg.GUARD_MODULE_INFO, GuardMsg.GUARD_GOODS_INFO_UPDATE];
const SHIELDS = ['menu_shield', 'menu_checked-shield', 'menu_dragon-shield'];

const NONE_LEFT = '已无购买次数';

/** The colours of what is offered, by its quality. */
const COLORS = ['#44729B', '#8D68AD', '#AD6C38'];

interface OfferData extends GiftRowData {
  picture: string | undefined;
  quality: number;
}

const GuardOfferRowH = bind(
  GiftRow,
  { pictureImg: image('', { wleft: 16, wcenterY: 0, w: 96, h: 96 }) },
  { pad: [0, 16, 0, 120] },
);

/** Something that is bought for the cart; the buyer gets rewards for it. */
@component('GuardOfferRow')
class GuardOfferRow extends GuardOfferRowH {
  override setData(offer: OfferData): void {
    super.setData(offer);
    this.pictureImg.skin = offer.picture ?? '';
    this.nameTF.fontColor = COLORS[offer.quality - 1] ?? Look.ink;
  }
}

interface Purchase {
  /** A row of either table. */
  offer: Pick<TableRow<typeof GuardInsuranceConfigLO>, 'quality' | 'costItems' | 'rewards'>;
  /** Why it can't be bought for the cart now. */
  refusalOf(cart: ConvoyCart): string | undefined;
  question: string;
  send(cart: ConvoyCart): void;
}

/** Asked at the tap, and again when the player has confirmed: the cart goes on meanwhile, and others buy too. */
function checkedCart({ refusalOf }: Purchase): ConvoyCart | undefined {
  const { ownCart: cart } = GuardModule.ins;
  const refusal =
    (!cart && '此次押运已结束') ||
    (cart && !GuardModule.ins.checkIsEscort(cart.id) && '我未参与此次押运') ||
    (cart && refusalOf(cart));
  if (!refusal) return cart;
  App.tips.toast(refusal);
  return undefined;
}

function offerOf(purchase: Purchase, cart: ConvoyCart) {
  const { offer, question, send } = purchase;
  const { quality, costItems, rewards } = offer;
  const buy = () => {
    const own = checkedCart(purchase);
    if (own) send(own);
  };
  return {
    quality,
    rewards: rewards?.list,
    state: PurchaseState.COST,
    cost: costItems,
    isBarred: !!purchase.refusalOf(cart),
    canBuy: () => !!checkedCart(purchase),
    onBuy: () => NoRemindConfirmWin.openUIView(question, `确定花费${costMarkup(costItems)}进行购买吗？`, buy),
  };
}

/** Base of the two tabs: each lists what is offered for the guild's cart, and is drawn anew when the cart changes. */
class OffersView extends CBaseView {
  declare list: VList;

  override regView(): void {
    this.regViewFun(GuardModule.ins, CHANGES, this.updateView);
  }

  onUpdate(): void {
    this.updateView();
    this.list.scrollTo(0);
  }

  protected draw(_cart: ConvoyCart, _group: number): void {}

  private updateView(): void {
    const { ownCart, season } = GuardModule.ins;
    if (ownCart) this.draw(ownCart, season.group);
  }
}

const GuardBodyguardBuyViewH = bind(
  OffersView,
  {
    countBox: row(
      { gap: 24, w: 560, h: 32, live: true },
      { descTF: label(''), bar: progress({ w: 200 }), proTF: label('') },
    ),
    list: list(() => GuardOfferRow),
  },
  { gap: 16 },
);

/** Guards for hire: they fight before the members do. */
@component('GuardBodyguardBuyView')
export class GuardBodyguardBuyView extends GuardBodyguardBuyViewH {
  protected override draw(cart: ConvoyCart, group: number): void {
    const size = cart.guardGoodsLo?.bodyguardSize ?? 0;
    const { monsterSize } = cart.info;
    this.descTF.text = `可雇佣次数：${cart.residueMonsterSize}`;
    this.proTF.text = `${monsterSize}/${size}`;
    this.bar.progress = size && monsterSize / size;
    this.list.array = GuardBodyguardConfigLO.getMulti(['group'], [group]).map(
      (offer): OfferData => ({
        ...offerOf(
          {
            offer,
            refusalOf: ({ residueMonsterSize }) => (residueMonsterSize > 0 ? undefined : NONE_LEFT),
            question: NoRemindType.GUARD_PURCHASE_ESCORT,
            send: () => GuardNetCmd.ins.buyBodyguard(offer.id),
          },
          cart,
        ),
        name: bodyguardName(offer.quality),
        picture: RoleSkinLO.get(offer.modleId)?.squareIcon,
      }),
    );
  }
}

const GuardInsuranceBuyViewH = bind(
  OffersView,
  {
    shareBox: row(
      { gap: 32, w: 560, h: 32, live: true },
      { descTF: label('', { color: Look.jade }), maxDescTF: label('') },
    ),
    timerTF: countdown('$1后抵达', { color: Look.fadedInk }),
    list: list(() => GuardOfferRow),
  },
  { gap: 16 },
);

/** Insurances: nobody can take the insured share of the load. */
@component('GuardInsuranceBuyView')
export class GuardInsuranceBuyView extends GuardInsuranceBuyViewH {
  protected override draw(cart: ConvoyCart, group: number): void {
    const limitText = `剩余购买次数：${GuardModule.ins.insurancesLeft(cart)}`;
    this.descTF.text = `提升保底奖励：${StringUtil.num2Per(cart.minHpPer / 100)}`;
    this.maxDescTF.text = `最大可提升至：${cart.guardGoodsLo?.maxPer ?? 0}%`;
    this.timerTF.set(cart.endTime);
    this.list.array = GuardInsuranceConfigLO.getMulti(['group'], [group]).map(
      (offer): OfferData => ({
        ...offerOf(
          {
            offer,
            refusalOf: insuranceRefusal,
            question: NoRemindType.GUARD_PURCHASE_INSURE,
            send: (own) => GuardNetCmd.ins.buyInsurance(offer.id, own.id),
          },
          cart,
        ),
        name: `保底+${offer.per}%`,
        picture: SHIELDS[offer.quality - 1],
        limitText,
      }),
    );
  }
}

/** Why no insurance can be bought. At the ceiling another one would be paid for nothing. */
function insuranceRefusal(cart: ConvoyCart): string | undefined {
  if (GuardModule.ins.insurancesLeft(cart) <= 0) return NONE_LEFT;
  return cart.isFullyInsured ? '保底奖励已达上限' : undefined;
}

/** What those who escort the guild's cart can buy for it. It closes when the cart has gone. */
@component('GuardPurchaseWin')
export class GuardPurchaseWin extends tabbedWindow(880) {
  private readonly tabs = [
    new NamedTab(UiId.GUARD_BODYGUARD, '加护|护卫', GuardBodyguardBuyView),
    new NamedTab(UiId.GUARD_INSURANCE, '加护|保险', GuardInsuranceBuyView),
  ];

  override regView(): void {
    closeWithGuild(this);
    this.regViewFun(GuardModule.ins, CHANGES, () => {
      // After a reconnection nothing is known yet.
      const { info, ownCart } = GuardModule.ins;
      if (info && !ownCart) this.timer.frameOnce(1, this, this.closeSelf);
    });
  }

  override onShow(): void {
    this.comView.setData(this.tabs);
  }
}
