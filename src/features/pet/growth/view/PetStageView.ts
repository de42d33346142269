import { component } from '#engine/scene/ClassRegistry';
import { stagePicture } from '#model/quality/stage';
import { NXImage } from '#ui/widgets/NXImage';
import { PetHelper } from '../../model/PetHelper';
import { PetModule } from '../../model/PetModule';
import type { PetVo } from '../../model/PetVo';
import { PetMsg } from '../../PetMsg';
import { PetNetCmd } from '../../PetNetCmd';
import { showFigure } from '../../view/pieces';
import { PetStageViewH } from './PetStageView.h';

const LOCKED = { skin: 'img_xk_suodingdk', knobX: 28.5 };
const UNLOCKED = { skin: 'img_xk_weisuodingdk', knobX: -30.5 };

/** The head of every tab of `PetWin`: the companion with its skills, its lock, and the ways to reset or release it. */
@component('PetStageView')
export class PetStageView extends PetStageViewH {
  private pet: PetVo | undefined;

  override regView(): void {
    this.regViewFun(PetModule.ins, [PetMsg.CHANGE_PET_LOCK, PetMsg.SOUL_UPDATE], this.redraw);
  }

  override onShow(): void {
    this.upLvAnim.visible = false;
    this.addClick(this.resetBtn, () => this.pet && PetHelper.ins.resetPet(this.pet.petId));
    this.addClick(this.freeBtn, () => this.pet && PetHelper.ins.releasePet(this.pet.petId));
    this.addClick(this.lockBtn, () => this.pet && PetNetCmd.ins.lockPet(this.pet.petId, !this.pet.vo.lockStatus));
  }

  setData(pet: PetVo): void {
    this.pet = pet;
    this.bgImg.skin = stagePicture(pet.quality);
    this.nameBox.setData(pet.baseLO, pet.stage);
    showFigure(this.model, pet.modelURL);
    this.lvTF.text = pet.levelSoulDesc;
    this.skillView.setData(pet.baseId, pet.stage);
    const { skin, knobX } = pet.vo.lockStatus ? LOCKED : UNLOCKED;
    const track = this.lockBtn.getComponent(NXImage);
    if (track) track.skin = skin;
    this.lockImg.x = knobX;
  }

  playLevelUp(): void {
    this.upLvAnim.visible = true;
    this.upLvAnim.playAni('enter');
  }

  private redraw(): void {
    if (this.pet) this.setData(this.pet);
  }
}
