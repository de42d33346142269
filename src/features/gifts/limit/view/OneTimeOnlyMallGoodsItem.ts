import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { CommonBuyWin } from '#features/mall/view/CommonBuyWin';
import { GoodsCard } from '#features/mall/view/GoodsCard';
import { App } from '#framework/App';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import { buyGift } from '../../buyGift';
import { type LimitedGift, LimitedParser } from '../LimitedParser';
import { isEndless } from '../limitedGifts';

/** Packages have no discount. */
type Goods = LimitedGift & { discount?: string };

function shopOf({ activityId }: Goods): LimitedParser | undefined {
  const parser = ActivityModule.ins.getActivityVoById(activityId);
  return parser instanceof LimitedParser ? parser : undefined;
}

/** One of the goods of the one-time mall, or of another shop of limited gifts. */
@component('OneTimeOnlyMallGoodsItem')
export class OneTimeOnlyMallGoodsItem extends GoodsCard {
  private goods: Goods | undefined;

  override onShow(): void {
    this.addClick(this.okBtn, this.buy);
  }

  setData(goods: Goods): void {
    const parser = shopOf(goods);
    if (!parser) return;
    this.goods = goods;
    const { chargeId, costItems } = goods;
    const left = parser.dailyResidueTimes(goods.id);
    this.rewBox.setData(goods.rewards?.item1st, parser.activityId);
    this.showOffer({
      name: goods.name,
      limit: isEndless(parser, goods) ? '无限次数' : `今日限购：${left}`,
      cost: costItems?.item1st,
      priceText: ChargeGoodsLO.get(chargeId)?.name ?? '免费',
      discount: goods.discount ?? '',
      isSoldOut: left === 0,
    });
    this.redImg.visible = !costItems && !chargeId && left !== 0;
  }

  private buy(): void {
    const { goods } = this;
    const left = goods && shopOf(goods)?.dailyResidueTimes(goods.id);
    if (!goods || left === undefined) return;
    const { id, activityId, chargeId, costItems: costs } = goods;
    const offer = { id, activityId, chargeId, costs };
    const buySeveral = (count: number) => {
      buyGift(offer, PurchaseState.COST, count);
      CommonBuyWin.closeUI();
    };
    if (left === 0) App.tips.toast('没有购买次数了');
    else if (costs) CommonBuyWin.openUI(goods.rewards?.item1st?.parser, costs.item1st?.parser, buySeveral, left);
    else buyGift(offer, chargeId ? PurchaseState.CHARGE : PurchaseState.FREE);
  }
}
