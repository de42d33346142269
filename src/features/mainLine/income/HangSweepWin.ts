import { HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { HangNetCmd } from '#battle/modes/hang/HangNetCmd';
import { HangSweepHelper } from '#battle/modes/hang/HangSweepHelper';
import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { CostItemComp } from '#model/cell/CostItemComp';
import { rewardRow } from '#model/cell/pieces';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { HangConfigValueLO } from '#tables/hang/HangConfigValueLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, image, label, title, view } from '#ui/layout/pieces';

const HangSweepWinH = bind(CBaseWin, {
  titleTF: title('挂机加速'),
  bannerBox: box(
    { w: 560, h: 200 },
    {
      bannerImg: image('banner_sweep', { x: 0, y: 0, w: 560, h: 200 }),
      raysImg: image('result_rays', { x: 0, y: 0, w: 240, h: 240 }),
      emblemImg: image('menu_hourglass', { x: 0, y: 0, w: 136, h: 136 }),
    },
  ),
  tipsTF: label('', { w: 560 }),
  rewardBox: rewardRow({ hasNames: true }),
  timeTF: label('', { color: Look.fadedInk }),
  sweepBtn: button(
    '',
    { main: true, w: 280, h: 88 },
    {
      sweepTF: label('', { x: 0, y: 0, size: TypeSize.large, color: Look.paper }),
      costBox: view(() => CostItemComp, { x: 0, y: 0 }, { isPriceOnly: true }),
    },
  ),
});

/** Hours of idle income at once, free or for a price. */
@component('HangSweepWin')
export class HangSweepWin extends HangSweepWinH {
  override regView(): void {
    this.addClick(this.sweepBtn, () => HangSweepHelper.ins.sweep());
    this.regViewFun(HangModule.ins, [HangMsg.SWEEP, HangMsg.ZERO_HOUR], this.onShow);
    this.regViewFun(PrivilegeMgr.ins, PrivilegeMgr.EXPIRES, this.onShow);
    followReconnection(this, this.onShow);
  }

  override onShow(): void {
    const sweeps = HangSweepHelper.ins;
    const remaining = sweeps.getRemainSweepCount();
    const mustBuy = remaining > 0 && sweeps.getRemainFreeSweepCount() === 0;
    this.timeTF.text = `今日可加速次数：${remaining}`;
    this.tipsTF.text = `立即获得${HangConfigValueLO.SWEEP_REWARD_HOURS}小时挂机收益（推关越高，挂机收益越高）`;
    this.sweepTF.text = remaining > 0 ? '免费加速' : '今日已上限';
    this.sweepTF.visible = !mustBuy;
    this.costBox.visible = mustBuy;
    this.sweepBtn.gray = remaining === 0;
    if (mustBuy) this.costBox.setCost(sweeps.getCost());
    void this.showRewards();
  }

  private async showRewards(): Promise<void> {
    const rewards = await HangNetCmd.ins.getSweepReward();
    if (!this.isValid || rewards.length === 0) return;
    this.rewardBox.array = rewards;
    fitView(this.node);
  }
}
