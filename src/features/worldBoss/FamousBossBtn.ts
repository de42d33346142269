import { BaseMainBtn } from '#main/buttons/BaseMainBtn';
import type { UiSetting } from '#main/opening/UiSettings';
import { FamousBossModule } from './FamousBossModule';
import { FamousBossState as State } from './FamousBossState';

/** Stands in a menu while players gather for the world boss, whatever the condition of its setting. */
export class FamousBossBtn extends BaseMainBtn {
  static override checkIsShow(row: UiSetting | undefined): boolean {
    return !!row && FamousBossModule.ins.state === State.Prepare;
  }

  override onSetData(): void {
    this.setCountDown(FamousBossModule.ins.schedule.changeTime);
  }
}
