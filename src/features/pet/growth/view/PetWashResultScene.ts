import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { LayerType } from '#ui/layers/LayerType';
import { fitView } from '#ui/layout/bind';
import { PetHelper } from '../../model/PetHelper';
import { PetModule } from '../../model/PetModule';
import type { PetVo } from '../../model/PetVo';
import { PetMsg } from '../../PetMsg';
import { PetNetCmd } from '../../PetNetCmd';
import { showFigure } from '../../view/pieces';
import { PetWashResultSceneH } from './PetWashResultScene.h';

/** The passives before and after a wash. It stays until the server has taken the player's choice. */
@component('PetWashResultScene')
export class PetWashResultScene extends PetWashResultSceneH {
  private pet: PetVo | undefined;

  static override openUI(pet: PetVo): void {
    App.gui.openUI(PetWashResultScene, LayerType.UI_UP, false, true, null, pet);
  }

  override regView(): void {
    this.regViewFun(PetModule.ins, PetMsg.PET_DATA_INIT, this.closeWhenSettled);
  }

  override onRefresh(pet: PetVo): void {
    this.pet = pet;
    this.addClick(this.okBtn, () => this.pet && PetNetCmd.ins.succinctOperation(this.pet.petId, false));
    this.addClick(this.saveResultBtn, () => this.pet && PetHelper.ins.succinctCancelOrSave(this.pet, true));
    this.nameBox.setData(pet.baseLO, pet.stage);
    showFigure(this.model, pet.modelURL);
    this.currentGrid.setData(pet, PetHelper.ins.getPetRandomBuff(pet, 'before'));
    this.nextGrid.setData(pet, PetHelper.ins.getPetRandomBuff(pet, 'later'));
    fitView(this.node);
  }

  /** New data may tell that the server has the choice, although its reply was lost. */
  private closeWhenSettled(): void {
    if (!PetModule.ins.getPet(this.pet?.petId)?.hasUnsureWash) this.closeSelf();
  }
}
