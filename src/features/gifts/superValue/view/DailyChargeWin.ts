import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule, areActivitiesOff } from '#features/activity/ActivityModule';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import type { GiftRowData } from '#features/activity/gift/GiftRow';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { watchActivities } from '#features/activity/watchActivities';
import { priceText, yuanOf } from '#features/payment/price';
import { DateUtil } from '#framework/time/DateUtil';
import { UiId } from '#framework/UiId';
import { claimStateOf } from '#model/claim/ClaimState';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import { LayerType } from '#ui/layers/LayerType';
import { type SuperValueGift, SuperValueParser } from '../SuperValueParser';
import { DailyChargeWinH } from './DailyChargeWin.h';

function openActivity(): SuperValueParser | undefined {
  const parser = ActivityModule.ins.getActivityByUiId(UiId.SUPER_VALUE, SuperValueParser);
  return parser?.isOpen() ? parser : undefined;
}

function order(gift: SuperValueGift | undefined): void {
  if (gift) ActivityNetCmd.ins.order(gift.activityId, gift.id, 1, gift.chargeId);
}

function rowOf(parser: SuperValueParser, gift: SuperValueGift): GiftRowData {
  const isLeft = parser.checkPurchase(gift.id);
  return {
    name: gift.name,
    rewards: gift.rewards?.list,
    rebate: gift.desc,
    state: isLeft ? PurchaseState.CHARGE : PurchaseState.SOLD_OUT,
    caption: isLeft ? undefined : '已购买',
    limitText: '每日限购1次',
    chargeId: gift.chargeId,
    activityId: parser.activityId,
    onBuy: () => order(gift),
  };
}

/** The daily value gifts. */
@component('DailyChargeWin')
export class DailyChargeWin extends DailyChargeWinH {
  static override openUI(): void {
    if (!areActivitiesOff() && openActivity()) DailyChargeWin.openOn(LayerType.UI_UP);
  }

  override onInit(): void {
    this.banner.timeTF.format = DateUtil.chineseCountDown2;
    // The free gift stands in its place.
    this.banner.emblemBox.visible = false;
  }

  override regView(): void {
    watchActivities(this, this.redraw);
  }

  override onShow(): void {
    this.addClick(this.buyBtn, () => order(openActivity()?.specialLo));
    this.redraw();
    this.chargeList.scrollTo(0);
  }

  private redraw(): void {
    const parser = openActivity();
    if (!parser) {
      this.closeSelf();
      return;
    }
    this.banner.show({
      title: '每日特惠',
      slogan: '一日一回，物超所值',
      color: 'red',
      emblem: 'present',
      endTime: parser.endTime,
      onEnd: () => this.closeSelf(),
    });
    this.updateFreeReward(parser);
    this.updateExtraReward(parser);
    this.chargeList.array = parser.commonLos.map((gift) => rowOf(parser, gift));
  }

  private updateFreeReward(parser: SuperValueParser): void {
    const gift = parser.freeLo;
    const reward = gift?.rewards?.item1st;
    this.dailyReward.visible = this.dailyTF.visible = !!reward;
    if (!gift || !reward) return;
    this.dailyReward.setData({
      reward,
      state: claimStateOf(true, !parser.checkPurchase(gift.id)),
      onClaim: () => ActivityNetCmd.ins.drawItemReward(gift.activityId, gift.id, gift.id),
    });
  }

  private updateExtraReward(parser: SuperValueParser): void {
    const { specialLo, extraLo } = parser;
    const isLeft = !!specialLo && parser.checkPurchase(specialLo.id);
    const oneByOne = parser.commonLos.reduce((fen, { chargeId }) => fen + (ChargeGoodsLO.get(chargeId)?.price ?? 0), 0);
    this.nameTF.text = extraLo?.title ?? '';
    this.descTF.text = extraLo?.desc ?? '';
    this.rewardBox.array = extraLo?.rewards?.list;
    this.rebateTag.text = specialLo?.desc;
    this.limitTF.text = `￥${yuanOf(oneByOne)}`;
    this.buyBtn.text = isLeft ? priceText(specialLo.chargeId) : '已购买';
    this.buyBtn.gray = !isLeft;
  }
}
