import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { LayerType } from '#ui/layers/LayerType';
import { LoopSignModule } from '../LoopSignModule';
import { LoopSignMsg } from '../LoopSignMsg';
import { LoopSignWinH } from './LoopSignWin.h';

/** The seven days of this cycle. Closing it draws what is due, as a tap on a day does. */
@component('LoopSignWin')
export class LoopSignWin extends LoopSignWinH {
  static override openUI(): void {
    RewardShowModule.Open(LoopSignWin, false, null, LayerType.UI_UP);
  }

  override regView(): void {
    this.regViewFun(LoopSignModule.ins, [LoopSignMsg.SIGN, LoopSignMsg.ZERO_UPDATE], this.fill);
    followReconnection(this, this.fill);
  }

  override onShow(): void {
    this.hostSpine.playAni('animation', false);
    this.fill();
    LoopSignModule.ins.UpdateLoginState();
  }

  override onHide(): void {
    if (LoopSignModule.ins.isCanDraw()) LoopSignModule.ins.drawReward();
  }

  private fill(): void {
    const sign = LoopSignModule.ins;
    const items = [this.item1, this.item2, this.item3, this.item4, this.item5, this.item6, this.item7];
    for (const [index, { days, rewards }] of sign.getLosByPeriod()?.entries() ?? []) {
      items[index]?.show({
        day: days,
        rewards: rewards?.list ?? [],
        state: sign.getState(days),
        onClaim: () => sign.drawReward(),
      });
    }
  }
}
