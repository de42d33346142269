import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { CostItemComp } from '#model/cell/CostItemComp';
import { rewardRow } from '#model/cell/pieces';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { button, label, title, view } from '#ui/layout/pieces';
import { TowerModule } from '../TowerModule';
import { TowerMsg } from '../TowerMsg';
import { TowerNetCmd } from '../TowerNetCmd';

const TowerDailyRewardWinH = bind(CBaseWin, {
  titleTF: title('每日奖励'),
  descTF: label('', { w: 528, wrap: true }),
  rewardList: rewardRow({ hasNames: true }),
  costItem: view(() => CostItemComp),
  sureBtn: button('领取', { main: true }),
});

/** The reward of yesterday's highest floor; when it is claimed, what the present one will bring tomorrow. */
@component('TowerDailyRewardWin')
export class TowerDailyRewardWin extends TowerDailyRewardWinH {
  override regView(): void {
    this.regViewFun(TowerModule.ins, [TowerMsg.TOWER_SWEEP, TowerMsg.TOWER_LOGIN_UPDATE], this.updateView);
    this.regViewFun(PrivilegeMgr.ins, [PrivilegeMgr.UPDATED, PrivilegeMgr.EXPIRES], this.updateView);
  }

  override onShow(): void {
    this.addClick(this.sureBtn, this.claim);
    this.updateView();
  }

  private updateView(): void {
    const { daily, passed } = TowerModule.ins;
    const canClaim = !!daily.preHighestLevelLo && (daily.getPrivilegeFreeTimes() > 0 || !daily.isUsedUp);
    const floor = canClaim ? daily.preHighestLevelLo : passed;
    this.rewardList.array = floor?.sweepRewards?.list;
    this.descTF.text = canClaim
      ? `您昨日达到${floor?.level}层，今日可领取这些奖励`
      : `您当前达到${floor?.level ?? 0}层，明日可领取这些奖励`;
    this.costItem.visible = canClaim && !daily.dailyRed;
    if (this.costItem.visible) this.costItem.setCost(daily.getSweepCost());
    this.sureBtn.text = canClaim ? (daily.dailyRed ? '免费领取' : '领取') : '明天再来';
    this.sureBtn.gray = !canClaim;
    fitView(this.node);
  }

  @ClickInterval(200)
  private claim(): void {
    const { daily } = TowerModule.ins;
    if (!daily.preHighestLevelLo) return;
    if (daily.getPrivilegeFreeTimes() <= 0 && daily.isUsedUp) App.tips.toast('今日次数已用完！明天再来!!');
    else if (daily.dailyRed || daily.getSweepCost()?.isEnough(true)) TowerNetCmd.ins.sweep();
  }
}
