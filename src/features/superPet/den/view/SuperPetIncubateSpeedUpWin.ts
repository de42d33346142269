import { component } from '#engine/scene/ClassRegistry';
import { SpeedUpItem, type Wait } from '#features/speedUp/SpeedUpItem';
import { speedUpItems } from '#features/speedUp/speedUps';
import { TimerMgr } from '#framework/TimerMgr';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title, view } from '#ui/layout/pieces';
import { SuperPetModule } from '../../model/SuperPetModule';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetNetCmd } from '../../SuperPetNetCmd';
import { SuperPetIncubateMgr } from '../SuperPetIncubateMgr';
import { SuperPetHatchBar } from './SuperPetHatchBar';

const SuperPetIncubateSpeedUpWinH = bind(CBaseWin, {
  titleTF: title('孵化加速'),
  hatchBar: view(() => SuperPetHatchBar, { w: 520, h: 48 }),
  list: list(() => SpeedUpItem, { h: 376 }),
});

/** Shortens the hatching in a den; it closes when the egg has hatched. */
@component('SuperPetIncubateSpeedUpWin')
export class SuperPetIncubateSpeedUpWin extends SuperPetIncubateSpeedUpWinH {
  private denIndex = 0;

  override regView(): void {
    this.regViewFun(SuperPetIncubateMgr.ins, SuperPetMsg.INCUBATE_SPEED_UP, this.refresh);
    this.regViewFun(SuperPetIncubateMgr.ins, SuperPetMsg.INCUBATE_FINISH, this.refresh);
    this.regViewFun(SuperPetModule.ins, SuperPetMsg.RELOADED, this.refresh);
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.refresh);
  }

  override onShow(denIndex: number): void {
    this.denIndex = denIndex;
    const wait: Wait = {
      endTime: () => SuperPetIncubateMgr.ins.getIncubateVoById(denIndex)?.endTime ?? 0,
      use: (itemId, count) => SuperPetNetCmd.ins.incubateSpeedUp(denIndex, itemId, count),
    };
    this.list.renderHandler = (item, index) => item.setData(this.list.getItem(index), wait);
    this.refresh();
    this.list.scrollTo(0);
  }

  private refresh(): void {
    const den = SuperPetIncubateMgr.ins.getIncubateVoById(this.denIndex);
    if (!den || den.endTime <= TimerMgr.time) {
      this.closeSelf();
      return;
    }
    this.hatchBar.show(den);
    this.list.array = speedUpItems();
  }
}
