import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { yuanOf } from '#features/payment/price';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, image, label, stack, view } from '#ui/layout/pieces';
import type { WelfareParser, WelfareTier } from './WelfareParser';
import { WelfareState } from './WelfareState';

const STATE_PICTURES: Readonly<Record<WelfareState, string>> = {
  [WelfareState.CAN_RECEIVE]: '',
  [WelfareState.NOT_ACTIVATE]: 'img_fphd_fl_zt_wjh',
  [WelfareState.ALREADY_RECEIVE]: 'img_common_dg03',
};

const WelfareItemH = bind(
  CBaseView,
  {
    tierBox: column(
      { grow: true, align: 'start', gap: 4, pad: [0, 0, 0, 8] },
      {
        nameTF: label('', { fill: true, align: 'left' }),
        rewardStrip: view(() => RewardStrip, { fill: true }),
      },
    ),
    stateBox: column(
      { w: 208, gap: 8 },
      {
        daysTF: label('', { w: 208, size: TypeSize.small, color: Look.fadedInk }),
        buttonBox: stack(
          { w: 152, h: 72 },
          { drawBtn: button('领取', { w: 152, h: 72, size: TypeSize.normal, main: true }), stateImg: image('') },
        ),
      },
    ),
  },
  { flow: 'row', frame: 'card', gap: 8, w: 640, h: 160 },
);

/** One tier with what has piled up in it. */
@component('WelfareItem')
export class WelfareItem extends WelfareItemH {
  private tier: WelfareTier | undefined;

  override onShow(): void {
    this.addClick(this.buttonBox, this.draw);
    this.addClick(this.drawBtn, this.draw);
  }

  setData({ tier, parser }: { tier: WelfareTier; parser: WelfareParser }): void {
    this.tier = tier;
    const state = parser.getState(tier);
    const isActive = state !== WelfareState.NOT_ACTIVATE;
    const days = `已累计${parser.getAccumulateDays(tier)}天${isActive ? '' : '，解锁即得'}`;
    this.nameTF.text = isActive ? tier.name : `${tier.name}（再充${yuanOf(parser.getUnlockMoney(tier))}元激活）`;
    this.rewardStrip.array = parser.getDailyShowRewards(tier);
    this.daysTF.text = state === WelfareState.ALREADY_RECEIVE ? '' : days;
    this.drawBtn.visible = state === WelfareState.CAN_RECEIVE;
    this.stateImg.skin = STATE_PICTURES[state];
  }

  private draw(): void {
    const { tier } = this;
    if (tier) ActivityNetCmd.ins.drawItemReward(tier.activityId, tier.id, tier.id);
  }
}
