import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followOwned } from '#model/followOwned';
import type { PetBuffVo } from '../../model/PetBuffVo';
import { PetHelper } from '../../model/PetHelper';
import type { PetVo } from '../../model/PetVo';
import { PetPreviewPassiveSkillWin } from '../../view/PetPreviewPassiveSkillWin';
import { forEachPassive } from '../../view/passiveCells';
import { followPet } from '../followPet';
import type { PetWashBuffItem } from './PetWashBuffItem';
import { PetWashResultScene } from './PetWashResultScene';
import { PetWashViewH } from './PetWashView.h';

/** The tab where the passives that are not locked are rolled anew. */
@component('PetWashView')
export class PetWashView extends PetWashViewH {
  override regView(): void {
    followPet(this, this.onRefresh, this.onWashed);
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
    // The last wash still waits for the player's choice: the game was left after it, or its reply was lost.
    if (pet.hasUnsureWash) PetWashResultScene.openUI(pet);
  }

  private onWashed(): void {
    if (!this.pet) return;
    this.showPassives(this.pet, true);
    this.showCosts();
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
