import { component } from '#engine/scene/ClassRegistry';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import type { LimitGift, LimitGiftParser } from '#features/gifts/limit/LimitGiftParser';
import { buyLimitedGift, isEndless } from '#features/gifts/limit/limitedGifts';
import { GoodsCard } from '#features/mall/view/GoodsCard';
import { priceText } from '#features/payment/price';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';

export interface EventGoods {
  parser: LimitGiftParser;
  gift: LimitGift;
  soldOutText: string;
  /** Gives the card the look of its event. */
  dress?: ((card: EventGoodsCard) => void) | undefined;
}

const EventGoodsCardH = bind(
  GoodsCard,
  {
    decorImg: image('', { x: 56, y: 96, w: 64, h: 64, alpha: 0.3 }),
    hotImg: image('tiny_seal_热', { wleft: 4, wtop: 4, w: 40, h: 40 }),
  },
  { w: 202, h: 280 },
);

/** One of the goods that an event exchanges: free, for items or for money, one at a time. */
@component('EventGoodsCard')
export class EventGoodsCard extends EventGoodsCardH {
  private goods: EventGoods | undefined;

  override onInit(): void {
    this.decorImg.node.setSiblingIndex(1);
  }

  override onShow(): void {
    this.addClick(this.okBtn, () => this.goods && buyLimitedGift(this.goods.parser, this.goods.gift), true);
  }

  setData(goods: EventGoods): void {
    this.goods = goods;
    const { parser, gift, soldOutText } = goods;
    const state = parser.getState(gift.id);
    this.rewBox.setData(gift.rewards?.item1st, parser.activityId);
    this.hotImg.visible = gift.specImg !== '';
    this.redImg.visible = state === PurchaseState.FREE;
    this.showOffer({
      name: gift.rewards?.item1st?.parser?.getName() ?? gift.name,
      limit: isEndless(parser, gift) ? '无限次数' : `限${parser.dailyResidueTimes(gift.id)}次`,
      cost: state === PurchaseState.COST ? gift.costItems?.item1st : undefined,
      priceText: state === PurchaseState.SOLD_OUT ? soldOutText : wordOf(state, gift),
      discount: gift.discount,
      isSoldOut: state === PurchaseState.SOLD_OUT,
    });
    goods.dress?.(this);
  }
}

function wordOf(state: PurchaseState, { chargeId }: LimitGift): string {
  return state === PurchaseState.CHARGE ? priceText(chargeId) : '免费';
}
