import { component } from '#engine/scene/ClassRegistry';
import { SpeedUpWin } from '#features/speedUp/SpeedUpWin';
import { App } from '#framework/App';
import { BuildingState } from '../buildings/buildingStates';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { buildingWait } from './buildingWait';
import { TimeQueueModule } from './TimeQueueModule';
import { TimeQueueMsg } from './TimeQueueMsg';

/** Shortens the upgrade of a building. */
@component('InstallationSpeedUpQueueWin')
export class InstallationSpeedUpQueueWin extends SpeedUpWin {
  private endedText = '';

  override regView(): void {
    super.regView();
    this.regViewFun(TimeQueueModule.ins, TimeQueueMsg.TIME_QUEUE_UPDATE, this.redraw);
  }

  override onShow(building: InstallationVoData): void {
    const isNew = building.getState() === BuildingState.UNDER_CONSTRUCTION;
    this.endedText = isNew ? '建造已完成' : '升级已完成';
    this.titleTF.text = '营造加速';
    this.show(buildingWait(building));
  }

  protected override onEnded(): void {
    App.tips.toast(this.endedText);
  }
}
