import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { followLevel } from '#model/followLevel';
import { followOwned } from '#model/followOwned';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat } from '#ui/layout/pieces';
import { SuperPetModule } from '../../model/SuperPetModule';
import { SuperPetMsg } from '../../SuperPetMsg';
import { SuperPetIncubateMgr } from '../SuperPetIncubateMgr';
import { SuperPetIncubateDenItem } from './SuperPetIncubateDenItem';

const DENS = [0, 1, 2, 3, 4, 5];

const SuperPetIncubateViewH = bind(CBaseView, {
  denBox: repeat(() => SuperPetIncubateDenItem, { flow: 'grid', columns: 2, gap: 16, w: 640, h: 968 }),
});

/** The six dens. */
@component('SuperPetIncubateView')
export class SuperPetIncubateView extends SuperPetIncubateViewH {
  override regView(): void {
    const { OPEN_INCUBATE, INCUBATE, INCUBATE_SPEED_UP, INCUBATE_FINISH } = SuperPetMsg;
    this.regViewFun(
      SuperPetIncubateMgr.ins,
      [OPEN_INCUBATE, INCUBATE, INCUBATE_SPEED_UP, INCUBATE_FINISH],
      this.onUpdate,
    );
    this.regViewFun(SuperPetModule.ins, SuperPetMsg.RELOADED, this.onUpdate);
    // The red points depend on the player's eggs, on the price of a den, and on the level that opens one.
    followOwned(this, this.showRedPoints);
    followLevel(this, this.showRedPoints);
  }

  onUpdate(): void {
    if (this.visible) this.denBox.show(DENS, (den, index) => den.setData(index));
  }

  onHideView(): void {
    for (const den of this.denBox.items) den.clearItemData();
    SuperPetIncubateMgr.ins.immeFinishAllDrawTasks();
  }

  getGuideIncubateSlot(): Node | undefined {
    return this.denBox.items.map((den) => den.getGuideTarget()).find(Boolean);
  }

  getHatchedEgg(): Node | undefined {
    return this.denBox.items.find((den) => den.isHatched)?.eggBox;
  }

  private showRedPoints(): void {
    for (const den of this.denBox.items) den.showRedPoint();
  }
}
