import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { buyGift } from '#features/gifts/buyGift';
import { priceText } from '#features/payment/price';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { CostItemComp } from '#model/cell/CostItemComp';
import { RewardStrip } from '#model/cell/RewardStrip';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { ClaimState } from '#model/claim/ClaimState';
import { fillBetween } from '#model/claim/milestoneFill';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label, progress, view } from '#ui/layout/pieces';
import type { FundGiftParser, StarGift } from '../FundGiftParser';

export interface StarGiftRow {
  parser: FundGiftParser;
  gift: StarGift;
  next: StarGift | undefined;
  isFirst: boolean;
}

/** A thin line from star to star, through all rows. */
const way = (y: number, w: number) => progress({ x: -264, y, w: 2 * w, scale: 0.5, angle: -90 });

const NOTE = { y: 52, size: TypeSize.small, color: Look.fadedInk };

const ThemeLotteryUpStarGiftItemH = bind(
  CBaseView,
  {
    wayHereBar: way(66, 28),
    proBar: way(-34, 92),
    starDiImg: image('', { x: -264, y: 32, w: 80, h: 44, stretch: true }),
    starTF: label('', { x: -264, y: 32 }),
    freeTF: label('免费', { ...NOTE, x: -164 }),
    freeRewItem: view(() => ClaimableCell, { x: -164, y: -12, scale: 0.72 }),
    paidTF: label('专享礼包', { ...NOTE, x: -96, align: 'left' }),
    rewardStrip: view(() => RewardStrip, { x: 28, y: -12, w: 264 }),
    limitTF: label('', { ...NOTE, x: 236, w: 136 }),
    sureBtn: button(
      ' ',
      { x: 236, y: -12, w: 136, h: 72, main: true },
      { costView: view(() => CostItemComp, { x: 0, y: 0, scale: 0.85 }, { isPriceOnly: true }) },
    ),
    soldOutImg: image('seal_已售完', { x: 236, y: 0, w: 92, h: 96, angle: 12 }),
  },
  { frame: 'card', w: 640, h: 160 },
);

/** One star of an up-star gift: what it gives, what it sells, and the way to the next. */
@component('ThemeLotteryUpStarGiftItem')
export class ThemeLotteryUpStarGiftItem extends ThemeLotteryUpStarGiftItemH {
  private shown: StarGiftRow | undefined;

  override onShow(): void {
    this.addClick(this.sureBtn, this.sureBtn_onClick);
  }

  setData(shown: StarGiftRow): void {
    this.shown = shown;
    const { parser, gift, next, isFirst } = shown;
    const isLocked = parser.isSuo();
    const star = parser.maxStar(gift.baseId);
    const isReached = isLocked && star >= gift.star;
    const paidState = parser.checkFundRewState(gift, false);
    const left = parser.fundChargesResidueTime(gift);
    this.starTF.text = `${gift.star}星`;
    this.starTF.fontColor = isReached ? Look.paper : Look.fadedInk;
    this.starDiImg.skin = isReached ? 'ui_milestone' : 'ui_milestone_off';
    this.wayHereBar.visible = !isFirst;
    this.wayHereBar.progress = Number(star >= gift.star);
    this.proBar.visible = !!next;
    if (next) this.proBar.progress = fillBetween(star - gift.star, [next.star - gift.star]);
    this.freeRewItem.setData({
      reward: gift.freeRewards?.item1st ?? '',
      state: isLocked ? parser.checkFundRewState(gift, true) : ClaimState.LOCKED,
      onClaim: () => this.freeRewItem_onClick(),
    });
    this.rewardStrip.array = gift.chargeRewards?.list;
    this.limitTF.text = left > 0 ? `限购：${left}次` : '';
    this.soldOutImg.visible = paidState === ClaimState.CLAIMED;
    this.sureBtn.visible = !this.soldOutImg.visible;
    this.sureBtn.gray = !isReached;
    this.sureBtn.text = gift.costItems ? '' : priceText(gift.chargeGoodsId);
    this.costView.visible = !!gift.costItems;
    if (gift.costItems) this.costView.setCost(gift.costItems);
  }

  @ClickInterval(100)
  private sureBtn_onClick(): void {
    if (this.shown) buy(this.shown);
  }

  @ClickInterval(100)
  private freeRewItem_onClick(): void {
    const parser = this.shown?.parser;
    if (parser?.isOpen()) ActivityNetCmd.ins.drawItemReward(parser.activityId);
  }
}

function buy({ parser, gift }: StarGiftRow): void {
  const { id, activityId, chargeGoodsId: chargeId, costItems: costs } = gift;
  const state = parser.checkFundRewState(gift, false);
  if (!parser.isOpen()) App.tips.toast('活动已结束');
  else if (!parser.isSuo()) App.tips.toast('请先锁定奖励');
  else if (state === ClaimState.UNREACHED) App.tips.toast('未达成条件');
  else if (state === ClaimState.CLAIMABLE) {
    buyGift({ id, activityId, chargeId, costs }, costs ? PurchaseState.COST : PurchaseState.CHARGE);
  }
}
