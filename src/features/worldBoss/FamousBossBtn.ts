import { BaseMainBtn } from '#main/buttons/BaseMainBtn';
import type { UiSetting } from '#main/opening/UiSettings';
import { FamousBossModule } from './FamousBossModule';
import { FamousBossState as State } from './FamousBossState';

/** In a menu while players gather for the world boss, with the time until it comes. */
export class FamousBossBtn extends BaseMainBtn {
  static override checkIsShow(row: UiSetting | undefined): boolean {
    return FamousBossModule.ins.state === State.Prepare && BaseMainBtn.checkIsShow(row);
  }

  override onSetData(): void {
    this.setCountDown(FamousBossModule.ins.schedule.changeTime);
  }
}
