import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { RebateTag } from '#features/activity/gift/RebateTag';
import { CommonBuyWin } from '#features/mall/view/CommonBuyWin';
import { App } from '#framework/App';
import { CostItemComp } from '#model/cell/CostItemComp';
import { RewardCell } from '#model/cell/RewardCell';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label, view } from '#ui/layout/pieces';
import { buyGift } from '../../buyGift';
import { type LimitedGift, LimitedParser } from '../LimitedParser';
import { isEndless } from '../limitedGifts';

const OneTimeOnlyMallGoodsItemH = bind(
  CBaseView,
  {
    nameTF: label('', { w: 156 }),
    rewardCell: view(() => RewardCell),
    limitTF: label('', { w: 156, size: TypeSize.small, color: Look.fadedInk }),
    buyBtn: button(
      ' ',
      { w: 156, h: 72 },
      {
        costView: view(() => CostItemComp, { x: 0, y: 0 }, { isPriceOnly: true }),
        redImg: image('red_dot', { wtop: -8, wright: -8, w: 32, h: 32 }),
      },
    ),
    discountTag: view(() => RebateTag, { wleft: -4, wtop: 44, angle: 12, scale: 0.8 }),
    maskImg: image('ui_mask', { sidedAlign: 4, stretch: true, alpha: 0.6 }),
    soldOutImg: image('seal_售罄', { x: 0, y: 32, w: 72, h: 108, angle: 12 }),
  },
  { frame: 'card', w: 180, h: 280, gap: 4, pad: 12 },
);

/** Packages have no discount. */
type Goods = LimitedGift & { discount?: string };

function shopOf({ activityId }: Goods): LimitedParser | undefined {
  const parser = ActivityModule.ins.getActivityVoById(activityId);
  return parser instanceof LimitedParser ? parser : undefined;
}

/** One of the goods of the one-time mall, or of another shop of limited gifts. */
@component('OneTimeOnlyMallGoodsItem')
export class OneTimeOnlyMallGoodsItem extends OneTimeOnlyMallGoodsItemH {
  private goods: Goods | undefined;

  override onShow(): void {
    this.addClick(this.buyBtn, this.buy);
  }

  setData(goods: Goods): void {
    const parser = shopOf(goods);
    if (!parser) return;
    this.goods = goods;
    const { chargeId, costItems } = goods;
    const left = parser.dailyResidueTimes(goods.id);
    this.nameTF.text = goods.name;
    this.rewardCell.setData(goods.rewards?.item1st, parser.activityId);
    this.limitTF.text = isEndless(parser, goods) ? '无限次数' : `今日限购：${left}`;
    this.discountTag.text = goods.discount ?? '';
    this.maskImg.visible = this.soldOutImg.visible = left === 0;
    this.buyBtn.text = costItems ? '' : (ChargeGoodsLO.get(chargeId)?.name ?? '免费');
    this.costView.visible = !!costItems;
    if (costItems) this.costView.setCost(costItems);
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
