import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { RewardCell } from '#model/cell/RewardCell';
import { ClaimState } from '#model/claim/ClaimState';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, image, label, redDot, repeat } from '#ui/layout/pieces';
import type { ZeroBuyDay, ZeroBuyParser } from '../ZeroBuyParser';

const LAST_DAY = 7;

const ZeroBuyItemH = bind(
  CBaseView,
  {
    bgImg: image('', { sidedAlign: 0, stretch: true }),
    dayTF: label('', { wcenterX: 0, wtop: 16, w: 144 }),
    rewardBox: repeat(() => RewardCell, { flow: 'row', gap: 4, x: 0, y: -20 }),
    maskBox: box(
      { sidedAlign: 0 },
      {
        maskImg: image('ui_mask', { sidedAlign: 4, stretch: true, alpha: 0.5 }),
        sealImg: image('seal_已领', { x: 0, y: -12, w: 60, h: 90, angle: 12 }),
      },
    ),
    redImg: redDot({ wtop: -4, wright: -4 }),
  },
  { w: 180, h: 160 },
);

/** What the offer gives back on one day. */
@component('ZeroBuyItem')
export class ZeroBuyItem extends ZeroBuyItemH {
  private shown: { day: ZeroBuyDay; parser: ZeroBuyParser } | undefined;

  override onShow(): void {
    this.addClick(this, this.onTap);
  }

  setData(day: ZeroBuyDay, parser: ZeroBuyParser): void {
    this.shown = { day, parser };
    const state = parser.getState(day);
    const isClaimable = state === ClaimState.CLAIMABLE;
    this.dayTF.text = `第${StringUtil.getChineseNum(day.days)}天`;
    this.bgImg.skin = `img_0yg_${isClaimable ? 'klq' : 'jianglibg'}0${day.days === LAST_DAY ? 1 : 2}`;
    this.redImg.visible = isClaimable;
    this.maskBox.visible = state === ClaimState.CLAIMED;
    this.rewardBox.maxWidth = this.w - 16;
    this.rewardBox.show(day.rewards?.list ?? [], (cell, reward) => {
      cell.scaleXY(0.72, 0.72).setData(reward);
      // On a card that can be claimed every tap claims.
      cell.allowClick(!isClaimable);
    });
  }

  private onTap(): void {
    if (!this.shown) return;
    const { day, parser } = this.shown;
    const state = parser.getState(day);
    if (state === ClaimState.CLAIMED) App.tips.toast('已经领取该奖励了');
    else if (state === ClaimState.UNREACHED) App.tips.toast('未到领取时间');
    else if (state === ClaimState.CLAIMABLE) ActivityNetCmd.ins.drawItemReward(parser.activityId, day.id, day.id);
  }
}
