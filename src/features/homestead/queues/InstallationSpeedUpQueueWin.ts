import { component } from '#engine/scene/ClassRegistry';
import type { Wait } from '#features/speedUp/SpeedUpItem';
import { SpeedUpWin } from '#features/speedUp/SpeedUpWin';
import { App } from '#framework/App';
import { bind, fitView } from '#ui/layout/bind';
import { button } from '#ui/layout/pieces';
import { BuildingState } from '../buildings/buildingStates';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { buildingWait } from './buildingWait';
import { InstallationSpeedUpWin } from './InstallationSpeedUpWin';
import { TimeQueueModule } from './TimeQueueModule';
import { TimeQueueMsg } from './TimeQueueMsg';

const InstallationSpeedUpQueueWinH = bind(SpeedUpWin, { pickBtn: button('更多加速') });

/** Shortens the upgrade of a building. */
@component('InstallationSpeedUpQueueWin')
export class InstallationSpeedUpQueueWin extends InstallationSpeedUpQueueWinH {
  private endedText = '';

  override regView(): void {
    super.regView();
    this.regViewFun(TimeQueueModule.ins, TimeQueueMsg.TIME_QUEUE_UPDATE, this.redraw);
  }

  override onShow(building: InstallationVoData): void {
    const isNew = building.getState() === BuildingState.UNDER_CONSTRUCTION;
    this.endedText = isNew ? '建造已完成' : '升级已完成';
    this.titleTF.text = '营造加速';
    const wait = buildingWait(building);
    // Nothing hurries those who build for the first time.
    this.pickBtn.visible = !!wait.use;
    this.setTap(() => this.pick(wait), this.pickBtn);
    this.show(wait);
    fitView(this.node);
  }

  private pick(wait: Wait): void {
    this.closeSelf();
    InstallationSpeedUpWin.openUI(wait);
  }

  protected override onEnded(): void {
    App.tips.toast(this.endedText);
  }
}
