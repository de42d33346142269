import { component } from '#engine/scene/ClassRegistry';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { buyGift } from '#features/gifts/buyGift';
import type { LimitedGift } from '#features/gifts/limit/LimitedParser';
import { buyLimitedGift, isEndless } from '#features/gifts/limit/limitedGifts';
import { CommonBuyWin } from '#features/mall/view/CommonBuyWin';
import { GoodsCard } from '#features/mall/view/GoodsCard';
import { App } from '#framework/App';
import { bind } from '#ui/layout/bind';
import type { LimitStoreParser } from '../LimitStoreParser';
import type { Store } from '../storeGoods';

export interface StoreOffer {
  parser: LimitStoreParser;
  store: Store;
  goods: LimitedGift;
}

const GalaLimitMallItemH = bind(GoodsCard, {}, { w: 202, h: 280 });

/** One of the goods of a store. What has a price is bought in any number. */
@component('GalaLimitMallItem')
export class GalaLimitMallItem extends GalaLimitMallItemH {
  private offer: StoreOffer | undefined;

  override onShow(): void {
    this.addClick(this.okBtn, this.buy, true);
  }

  setData(offer: StoreOffer): void {
    this.offer = offer;
    const { parser, store, goods } = offer;
    const state = parser.getState(goods.id);
    this.rewBox.setData(goods.rewards?.item1st, parser.activityId);
    this.redImg.visible = state === PurchaseState.FREE && parser.isUnlockStore(store);
    this.showOffer({
      name: goods.name,
      limit: limitText(parser, goods),
      cost: state === PurchaseState.COST ? goods.costItems?.item1st : undefined,
      priceText: state === PurchaseState.FREE ? '免费' : '已售罄',
      discount: '',
      isSoldOut: state === PurchaseState.SOLD_OUT,
    });
  }

  private buy(): void {
    if (!this.offer) return;
    const { parser, store, goods } = this.offer;
    const state = parser.getState(goods.id);
    if (!parser.isUnlockStore(store)) {
      App.tips.toast('商店未解锁');
    } else if (state !== PurchaseState.COST) {
      buyLimitedGift(parser, goods);
    } else if (goods.costItems?.isEnough(true)) {
      const { id, activityId, chargeId, costItems: costs } = goods;
      const take = (count: number) => {
        buyGift({ id, activityId, chargeId, costs }, state, count);
        CommonBuyWin.closeUI();
      };
      const most = parser.dailyResidueTimes(id);
      CommonBuyWin.openUI(goods.rewards?.item1st?.parser, costs?.item1st?.parser, take, most, 1);
    }
  }
}

/** The limit under which the goods stand, and how much of it is used up. */
function limitText(parser: LimitStoreParser, goods: LimitedGift): string {
  const { id, dailyLimit } = goods;
  if (isEndless(parser, goods)) return '不限次数';
  const bought = dailyLimit > 0 ? parser.dailyBuyTimes(id) : parser.totalBuyTimes(id);
  return `限购：${bought}/${parser.dailyTotalTimes(id)}`;
}
