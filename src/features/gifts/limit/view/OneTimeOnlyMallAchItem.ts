import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { App } from '#framework/App';
import { RewardStrip } from '#model/cell/RewardStrip';
import { ClaimState } from '#model/claim/ClaimState';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, image, label, stack, view } from '#ui/layout/pieces';
import type { Achievement, LimitPackageParser } from '../LimitPackageParser';

const OneTimeOnlyMallAchItemH = bind(
  CBaseView,
  {
    textBox: column(
      { grow: true, align: 'start', gap: 4, pad: [0, 0, 0, 8] },
      {
        titleBox: stack(
          { w: 336, h: 44 },
          { bgImg: image('', { w: 336, h: 48, stretch: true }), titleTF: label('', { w: 272, color: Look.paper }) },
        ),
        rewardStrip: view(() => RewardStrip, { fill: true }),
      },
    ),
    drawBtn: button(' ', { w: 152, h: 72, main: true }),
  },
  { flow: 'row', frame: 'card', w: 560, h: 160 },
);

/** One reward for charging. */
@component('OneTimeOnlyMallAchItem')
export class OneTimeOnlyMallAchItem extends OneTimeOnlyMallAchItemH {
  private shown: { parser: LimitPackageParser; lo: Achievement } | undefined;

  override onShow(): void {
    this.addClick(this.drawBtn, this.draw);
  }

  setData(shown: { parser: LimitPackageParser; lo: Achievement; state: ClaimState; index: number }): void {
    this.shown = shown;
    const { lo, state, index } = shown;
    const isClaimable = state === ClaimState.CLAIMABLE;
    this.bgImg.skin = `img_common_dk0${7 - (index % 5)}bt`;
    this.titleTF.text = lo.achDesc;
    this.rewardStrip.array = lo.rewards?.list;
    this.drawBtn.text = isClaimable ? '领取' : state === ClaimState.CLAIMED ? '已领取' : '未达成';
    this.drawBtn.gray = !isClaimable;
    this.textBox.alpha = state === ClaimState.CLAIMED ? 0.55 : 1;
  }

  private draw(): void {
    if (!this.shown) return;
    const { parser, lo } = this.shown;
    const state = parser.achState(lo);
    if (!parser.isOpen()) App.tips.toast('活动已结束');
    else if (state === ClaimState.CLAIMABLE) ActivityNetCmd.ins.drawItemReward(parser.activityId, lo.id, lo.id);
    else App.tips.toast(state === ClaimState.CLAIMED ? '已领取' : '没有达到条件');
  }
}
