import { component } from '#engine/scene/ClassRegistry';
import { RebateTag } from '#features/activity/gift/RebateTag';
import { nextMidnight } from '#framework/time/midnights';
import { CostItemComp } from '#model/cell/CostItemComp';
import { RewardCell } from '#model/cell/RewardCell';
import type { RewardSOs } from '#model/reward/RewardSOs';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, countdown, label, redDot, repeat, view } from '#ui/layout/pieces';
import { RiseGiftState, type RiseSteadilyParser, type RiseStep } from '../RiseSteadilyParser';

const RiseSteadilyGiftCardH = bind(
  CBaseView,
  {
    nameTF: label('', { w: 232, size: TypeSize.large }),
    resultBox: repeat(() => RewardCell, { flow: 'row', gap: 4, w: 240, h: 84 }),
    limitTF: label('', { w: 232, size: TypeSize.small, color: Look.fadedInk }),
    giftBtn: button(
      ' ',
      { w: 208, h: 72 },
      {
        costView: view(() => CostItemComp, { x: 0, y: 0, visible: false }, { isPriceOnly: true }),
        timeTF: countdown('$1', { x: 0, y: 0 }),
        redImg: redDot({ wtop: -8, wright: -8, visible: false }),
      },
    ),
    discountTag: view(() => RebateTag, { wright: -4, wtop: -8, angle: -12, scale: 0.8, visible: false }),
  },
  { frame: 'card', w: 272, h: 264, gap: 4 },
);

/** One of the two gifts of a step: the daily one, or the one for sale. */
@component('RiseSteadilyGiftCard')
export class RiseSteadilyGiftCard extends RiseSteadilyGiftCardH {
  showFreeGift(parser: RiseSteadilyParser, step: RiseStep): void {
    const state = parser.getFreeGiftState(step);
    const isTaken = state === RiseGiftState.GONE;
    this.showGift(step.dailyName, step.dailyRewards, state);
    this.limitTF.text = state === RiseGiftState.PASSED ? '已升阶，请到最高一阶领取' : '每日可领一次';
    this.giftBtn.visible = state !== RiseGiftState.PASSED;
    this.giftBtn.text = state === RiseGiftState.LOCKED ? '未解锁' : isTaken ? '' : '领取';
    this.redImg.visible = state === RiseGiftState.OFFERED;
    this.timeTF.set(isTaken ? nextMidnight() : null);
  }

  showChargeGift(parser: RiseSteadilyParser, step: RiseStep): void {
    const state = parser.getChargeGiftState(step);
    const isOnSale = state === RiseGiftState.OFFERED;
    this.showGift(step.giftName, step.chargeRewards, state);
    this.limitTF.text = `永久限购：${parser.getCurChargeGiftNum(step)}/${step.chargeLimit}`;
    this.discountTag.text = step.giftDiscout;
    this.giftBtn.text = state === RiseGiftState.LOCKED ? '未解锁' : isOnSale ? '' : '已售完';
    this.costView.visible = isOnSale && !!step.costItems;
    if (this.costView.visible) this.costView.setCost(step.costItems);
  }

  private showGift(name: string, rewards: RewardSOs | undefined, state: RiseGiftState): void {
    this.nameTF.text = name;
    this.giftBtn.gray = state !== RiseGiftState.OFFERED;
    this.resultBox.show(rewards?.list ?? [], (cell, reward) => cell.scaleXY(0.7, 0.7).setData(reward));
  }
}
