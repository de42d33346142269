import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followOwned } from '#model/followOwned';
import type { PetBuffVo } from '../../PetBuffVo';
import { PetHelper } from '../../PetHelper';
import { PetModule } from '../../PetModule';
import { PetMsg } from '../../PetMsg';
import type { PetVo } from '../../PetVo';
import { PetPreviewPassiveSkillWin } from '../../view/PetPreviewPassiveSkillWin';
import { forEachPassive } from '../../view/passiveCells';
import type { PetWashBuffItem } from './PetWashBuffItem';
import { PetWashResultScene } from './PetWashResultScene';
import { PetWashViewH } from './PetWashView.h';

const REFRESHED_BY = [
  PetMsg.PET_DATA_INIT,
  PetMsg.PET_RESET,
  PetMsg.CHANGE_PET_BATTLE,
  PetMsg.ASSIST_PET_LINEUP,
  PetMsg.DEL_PET,
  PetMsg.CHANGE_PET_BUFF_LOCK,
];

/** The tab where the passives that are not locked are rolled anew. */
@component('PetWashView')
export class PetWashView extends PetWashViewH {
  override regView(): void {
    super.regView();
    this.regViewFun(PetModule.ins, REFRESHED_BY, this.onRefresh);
    this.regViewFun(PetModule.ins, PetMsg.PET_RANDOM_OPERATE, this.onOperated);
    followOwned(this, this.showCosts);
  }

  override onShow(): void {
    this.addClick(this.upBtn, this.wash);
    this.addClick(this.previewBtn, () => PetPreviewPassiveSkillWin.openUI());
  }

  override onRefresh(): void {
    const { pet } = this;
    if (!pet || !this.visible) return;
    this.stageView.setData(pet);
    this.showPassives(pet, false);
    this.showCosts();
    if (!pet.baptizeLO) App.tips.toast('表中没有配足够的扣费');
    // It was paid for before the game was left, or its reply was lost.
    if (pet.hasUnsureWash) PetWashResultScene.openUI(pet);
  }

  private onOperated(): void {
    if (this.pet) this.showPassives(this.pet, true);
  }

  private showPassives(pet: PetVo, marksChanges: boolean): void {
    forEachPassive<PetWashBuffItem, PetBuffVo>(this, pet.buffMap, (item, buff, isSoul) => {
      if (buff && marksChanges) item.checkPlayEffect(buff);
      if (buff) item.setData(buff, pet);
      else if (isSoul && !pet.isSoul) item.setLock();
      else item.setEmpty();
    });
  }

  private showCosts(): void {
    const [washCost, lockCost] = this.pet?.baptizeLO?.costItems?.list ?? [];
    this.costBox.visible = !!washCost;
    this.lockCostBox.visible = !!lockCost;
    if (washCost) this.costBox.setCost(washCost);
    if (lockCost) this.lockCostBox.setCost(lockCost);
  }

  private wash(): void {
    App.audio.playEffect('xilian_click');
    // The result's scene is on its way in: another wash would overwrite it unseen.
    if (!this.pet?.hasUnsureWash) PetHelper.ins.succinct(this.pet);
  }
}
