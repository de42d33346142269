import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { UiId } from '#framework/UiId';
import { followReconnection } from '#login/account/followReconnection';
import { CostItemComp } from '#model/cell/CostItemComp';
import { SystemModule } from '#model/system/SystemModule';
import { SystemMsg } from '#model/system/SystemMsg';
import { redPoint } from '#ui/frames/pieces';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, label, view } from '#ui/layout/pieces';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { challengeNextWave } from '../../challengeNextWave';
import { DharmaModule } from '../../DharmaModule';
import { DharmaMsg } from '../../DharmaMsg';
import { DharmaNetCmd } from '../../DharmaNetCmd';
import { BodhidharmaTrialAssistView, BodhidharmaTrialLneupView } from './BodhidharmaTrialLneupView';

const BodbidharmaTrailLineupSceneH = bind(TabbedScene, {
  battleEnterBtn: button('挑战', { main: true, wcenterX: 0, wbottom: 148, w: 280, h: 80 }),
  refreshBtn: button(
    '换一批',
    { wcenterX: 232, wbottom: 152, w: 152, h: 72 },
    { redImg: redPoint('BODBIDHARMA_TRAIL_FREE') },
  ),
  refreshBox: column(
    { wcenterX: -232, wbottom: 148, w: 160, h: 80, gap: 4, justify: 'center', live: true },
    {
      remainTF: label('', { color: Look.fadedInk, size: TypeSize.small }),
      costItem: view(() => CostItemComp),
    },
  ),
});

/** Where the lent martial arts are put into the trial's own slots, or changed for others. */
@component('BodbidharmaTrailLineupScene')
export class BodbidharmaTrailLineupScene extends BodbidharmaTrailLineupSceneH {
  override regView(): void {
    this.regViewFun(DharmaModule.ins, DharmaMsg.DHARMA_MARTIAL_UPDATE, this.showRefresh);
    this.regViewFun(SystemModule.ins, SystemMsg.ZERO_EVENT, this.showRefresh);
    followReconnection(this, this.showRefresh);
  }

  override onShow(): void {
    this.addClick(this.battleEnterBtn, this.challenge);
    this.addClick(this.refreshBtn, () => this.refresh());
    this.comView.setData([
      new TabData(UiId.BODBIDHARMA_TRAIL_LINEUP_MAIN, BodhidharmaTrialLneupView),
      new TabData(UiId.BODBIDHARMA_TRAIL_LINEUP_ASSIST, BodhidharmaTrialAssistView),
    ]);
    this.showRefresh();
  }

  private showRefresh(): void {
    const { refreshCost, remainTimes } = DharmaModule.ins;
    this.remainTF.text = `今日可换${remainTimes}次`;
    this.refreshBtn.gray = remainTimes === 0;
    this.refreshBtn.text = refreshCost || remainTimes === 0 ? '换一批' : '免费换';
    this.costItem.visible = !!refreshCost && remainTimes > 0;
    if (refreshCost) this.costItem.setCost(refreshCost);
  }

  /** The question may stay open over midnight, when the next change is free again, so the price is looked up anew. */
  private refresh(hasAgreed = false): void {
    // Asked again before the answer, the player would pay for a second change unawares.
    if (DharmaNetCmd.ins.refreshLock.isLocked) return;
    const { lent, refreshCost, remainTimes } = DharmaModule.ins;
    if (remainTimes === 0) App.tips.toast('今日次数已用完');
    else if (!hasAgreed && lent.deployedCards.length > 0) {
      ConfirmWin.openTips('借来的功法会全部更换，阵上的也会卸下，是否更换？', () => this.refresh(true));
    } else if (!refreshCost || refreshCost.isEnough(true)) DharmaNetCmd.ins.refreshMa();
  }

  @ClickInterval(1000)
  private challenge(): void {
    challengeNextWave();
  }
}
