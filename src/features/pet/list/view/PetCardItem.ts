import { component } from '#engine/scene/ClassRegistry';
import { showStars } from '#ui/widgets/star/starRow';
import { PetWin } from '../../growth/view/PetWin';
import { PetHelper } from '../../PetHelper';
import { PetModule } from '../../PetModule';
import type { PetVo } from '../../PetVo';
import { positionTag } from '../../view/pieces';
import { PetCardItemH } from './PetCardItem.h';

/** One owned companion. A tap opens its window. */
@component('PetCardItem')
export class PetCardItem extends PetCardItemH {
  private pet: PetVo | undefined;

  override onShow(): void {
    this.addClick(this, () => this.pet && PetWin.openUI(this.pet), true);
  }

  setData(pet: PetVo): void {
    const kind = pet.baseLO;
    this.pet = pet;
    this.qualityBgImg.skin = kind?.qualityBg ?? '';
    this.qualityFrameImg.skin = kind?.qualityFrame ?? '';
    this.qualityBottomImg.skin = kind?.qualityBottom ?? '';
    this.cardImg.skin = kind?.cardImg ?? '';
    this.typeImg.skin = PetHelper.getSummonNameBg(pet.quality);
    this.tagImg.skin = positionTag(pet.isMainPos);
    this.tagImg.visible = pet.isBattle;
    this.nameTF.text = pet.name;
    this.lvTF.text = `${pet.level}级`;
    showStars(this.starBox, pet.stage, 22);
    this.showRedPoint();
  }

  showRedPoint(): void {
    this.redImg.visible = PetModule.ins.checkSingleRed(this.pet, false);
  }
}
