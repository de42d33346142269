import { component } from '#engine/scene/ClassRegistry';
import type { PetBaseConfig } from '#model/player/PetBaseConfig';
import { showStars } from '#ui/widgets/star/starRow';
import { PetWin } from '../../growth/view/PetWin';
import { PetHelper } from '../../model/PetHelper';
import { PetModule } from '../../model/PetModule';
import type { PetVo } from '../../model/PetVo';
import { positionTag } from '../../view/pieces';
import { PetCardItemH } from './PetCardItem.h';

/** What every such card shows of a kind of companion. */
export function drawKind(
  card: InstanceType<typeof PetCardItemH>,
  kind: PetBaseConfig | undefined,
  stars: number,
): void {
  card.qualityBgImg.skin = kind?.qualityBg ?? '';
  card.qualityFrameImg.skin = kind?.qualityFrame ?? '';
  card.qualityBottomImg.skin = kind?.qualityBottom ?? '';
  card.cardImg.skin = kind?.cardImg ?? '';
  card.typeImg.skin = PetHelper.getSummonNameBg(kind?.quality ?? 0);
  card.nameTF.text = kind?.name ?? '';
  showStars(card.starBox, stars, 22);
}

/** One owned companion. A tap opens its window. */
@component('PetCardItem')
export class PetCardItem extends PetCardItemH {
  private pet: PetVo | undefined;

  override onShow(): void {
    this.addClick(this, () => this.pet && PetWin.openUI(this.pet), true);
  }

  setData(pet: PetVo): void {
    this.pet = pet;
    drawKind(this, pet.baseLO, pet.stage);
    this.tagImg.skin = positionTag(pet.isMainPos);
    this.tagImg.visible = pet.isBattle;
    this.lvTF.text = `${pet.level}级`;
    this.showRedPoint();
  }

  showRedPoint(): void {
    this.redImg.visible = PetModule.ins.checkSingleRed(this.pet, false);
  }
}
