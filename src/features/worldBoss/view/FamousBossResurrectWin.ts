import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CostItemComp } from '#model/cell/CostItemComp';
import { followOwned } from '#model/followOwned';
import { CostSO } from '#model/reward/CostSO';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, countdown, label, title, view } from '#ui/layout/pieces';
import { QuestionWin } from '#ui/windows/QuestionWin';
import { FamousBossModule } from '../FamousBossModule';
import { FamousBossMsg } from '../FamousBossMsg';
import { FamousBossNetCmd } from '../FamousBossNetCmd';
import { revivePriceOf } from '../revivePrice';

const FamousBossResurrectWinH = bind(QuestionWin, {
  titleTF: title('重伤'),
  descTF: label('侠士力竭倒地，调息片刻便可再战天魔', { w: 528, wrap: true }),
  timeTF: countdown('$1后自动复活', { format: DateUtil.chineseCountDown2, size: TypeSize.title, color: Look.cinnabar }),
  resurrectCost: view(() => CostItemComp),
  resurrectBtn: button('立即复活', { main: true }),
});

/** The player has fallen, and waits or pays for what is left of the wait. */
@component('FamousBossResurrectWin')
export class FamousBossResurrectWin extends FamousBossResurrectWinH {
  static override openUI(): void {
    if (reviveTime() > TimerMgr.time) super.openUI();
    else App.tips.toast('已复活');
  }

  override regView(): void {
    this.regViewFun(FamousBossModule.ins, FamousBossMsg.OnFamousRoleRevive, this.closeSelf);
    this.regViewFun(FamousBossModule.ins, FamousBossMsg.OnFamousBossRecordChange, this.drawPrice);
    followOwned(this, this.drawPrice);
  }

  override onShow(): void {
    this.addClick(this.resurrectBtn, this.revive);
    this.timer.loop(1000, this, this.drawPrice);
    this.timeTF.set(reviveTime(), () => this.closeSelf());
    this.drawPrice();
  }

  private drawPrice(): void {
    // He may have paid with a request whose reply was lost, or the boss has fallen.
    if (FamousBossModule.ins.enterVo && reviveTime() <= TimerMgr.time) this.closeSelf();
    const price = revivePrice();
    if (price) this.resurrectCost.setCost(price);
  }

  private revive(): void {
    // The window opens by itself, and the tap may have been meant for the lineup that lay under the finger.
    if (this.isUnread) return;
    if (revivePrice()?.isEnough(true)) FamousBossNetCmd.ins.revive();
  }
}

const reviveTime = () => FamousBossModule.ins.reviveTime;

/** The price of rising now; nothing once the time has come. */
function revivePrice(): CostSO | undefined {
  const row = FamousBossModule.ins.reviveRow();
  const price = row && revivePriceOf(row, reviveTime() - TimerMgr.time);
  return price && new CostSO(price);
}
