import { component } from '#engine/scene/ClassRegistry';
import { SpeedUpWin } from '#features/speedUp/SpeedUpWin';
import { SuperPetModule } from '../../model/SuperPetModule';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetNetCmd } from '../../SuperPetNetCmd';
import { SuperPetIncubateMgr } from '../SuperPetIncubateMgr';

/** Shortens the hatching in a den. */
@component('SuperPetIncubateSpeedUpWin')
export class SuperPetIncubateSpeedUpWin extends SpeedUpWin {
  override regView(): void {
    super.regView();
    this.regViewFun(SuperPetIncubateMgr.ins, [SuperPetMsg.INCUBATE_SPEED_UP, SuperPetMsg.INCUBATE_FINISH], this.redraw);
    this.regViewFun(SuperPetModule.ins, SuperPetMsg.RELOADED, this.redraw);
  }

  override onShow(denIndex: number): void {
    const den = () => SuperPetIncubateMgr.ins.getIncubateVoById(denIndex);
    this.titleTF.text = '孵化加速';
    this.show({
      endTime: () => den()?.endTime ?? 0,
      totalMs: den()?.totalMs ?? 0,
      use: (itemId, count) => SuperPetNetCmd.ins.incubateSpeedUp(denIndex, itemId, count),
    });
  }
}
