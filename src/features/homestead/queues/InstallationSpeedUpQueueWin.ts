import { component } from '#engine/scene/ClassRegistry';
import type { Wait } from '#features/speedUp/SpeedUpItem';
import { SpeedUpWin } from '#features/speedUp/SpeedUpWin';
import { bind, fitView } from '#ui/layout/bind';
import { button } from '#ui/layout/pieces';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { buildingWait } from './buildingWait';
import { InstallationSpeedUpWin } from './InstallationSpeedUpWin';
import { TimeQueueModule } from './TimeQueueModule';
import { TimeQueueMsg } from './TimeQueueMsg';

const InstallationSpeedUpQueueWinH = bind(SpeedUpWin, { pickBtn: button('更多加速') });

/** Shortens the upgrade of a building. */
@component('InstallationSpeedUpQueueWin')
export class InstallationSpeedUpQueueWin extends InstallationSpeedUpQueueWinH {
  override regView(): void {
    super.regView();
    this.regViewFun(TimeQueueModule.ins, TimeQueueMsg.TIME_QUEUE_UPDATE, this.redraw);
  }

  override onShow(building: InstallationVoData): void {
    this.titleTF.text = '营造加速';
    const wait = buildingWait(building);
    // The first construction of a building can't be shortened.
    this.pickBtn.visible = !!wait.use;
    this.setTap(() => this.pick(wait), this.pickBtn);
    this.show(wait);
    fitView(this.node);
  }

  private pick(wait: Wait): void {
    this.closeSelf();
    InstallationSpeedUpWin.openUI(wait);
  }
}
