import { component } from '#engine/scene/ClassRegistry';
import { SpeedUpWin } from '#features/speedUp/SpeedUpWin';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { buildingWait } from './buildingWait';
import { TimeQueueModule } from './TimeQueueModule';
import { TimeQueueMsg } from './TimeQueueMsg';

/** Shortens the upgrade of a building. */
@component('InstallationSpeedUpQueueWin')
export class InstallationSpeedUpQueueWin extends SpeedUpWin {
  override regView(): void {
    super.regView();
    this.regViewFun(TimeQueueModule.ins, TimeQueueMsg.TIME_QUEUE_UPDATE, this.redraw);
  }

  override onShow(building: InstallationVoData): void {
    this.titleTF.text = '营造加速';
    this.show(buildingWait(building));
  }
}
