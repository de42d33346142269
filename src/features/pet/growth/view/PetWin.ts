import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { followLevel } from '#model/followLevel';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { PetModule } from '../../model/PetModule';
import type { PetVo } from '../../model/PetVo';
import { PetMsg } from '../../PetMsg';
import { PetBaseInfoView } from './PetBaseInfoView';
import { PetUpStarView } from './PetUpStarView';
import { PetWashView } from './PetWashView';

/** One companion: its level, its stars and the wash of its passives. */
@component('PetWin')
export class PetWin extends tabbedWindow(1136) {
  private pet: PetVo | undefined;

  override regView(): void {
    this.regViewFun(PetModule.ins, [PetMsg.PET_DATA_INIT, PetMsg.DEL_PET], this.checkPet);
    this.regViewFun(PetModule.ins, PetMsg.PAY_PET_FUSION, this.onStarsGained);
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.showRedPoints);
    followLevel(this, this.showRedPoints);
  }

  override onShow(pet: PetVo): void {
    this.pet = pet;
    this.showRedPoints();
    this.comView.setData([
      new TabData(UiId.PET_BASEINFO, PetBaseInfoView, [pet]),
      new TabData(UiId.PET_UPSTAR, PetUpStarView, [pet]),
      new TabData(UiId.PET_BAPTIZE, PetWashView, [pet], (showTips) => canWash(pet, showTips)),
    ]);
  }

  getCloseBtn(): Button {
    return this.comView.getCloseBtn();
  }

  private showRedPoints(): void {
    PetModule.ins.checkSingleRed(this.pet);
  }

  /** New stars may open the wash. */
  private onStarsGained(): void {
    this.comView.getBtnByUIID(UiId.PET_BAPTIZE)?.upLock();
  }

  /** Closes the window when its companion has gone. */
  private checkPet(): void {
    if (PetModule.ins.getPet(this.pet?.petId)) this.showRedPoints();
    else this.closeSelf();
  }
}

/** With enough stars the function itself may still be closed, and then tells the player why. */
function canWash(pet: PetVo, showTips: boolean): boolean {
  const { PET_SUCCINCT_STAR } = PetValueConfigLO;
  if (pet.stage >= PET_SUCCINCT_STAR) return PetModule.ins.isOpenBaptize(showTips);
  if (showTips) App.tips.toast(`侠客${PET_SUCCINCT_STAR}星解锁`);
  return false;
}
