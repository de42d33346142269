import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, image, label, stack, view } from '#ui/layout/pieces';
import { showStars, starRow } from '#ui/widgets/star/starRow';
import { PetHelper } from '../../model/PetHelper';
import type { PetVo } from '../../model/PetVo';
import { PetLineupBox } from './PetLineupBox';

const PetSwitchItemH = bind(
  CBaseView,
  {
    petBox: view(() => PetLineupBox, { x: 0, y: 12 }),
    selectImg: image(LookPicture.selected, { x: 0, y: 12, w: 124, h: 124, stretch: true, visible: false }),
    tagBox: backed(
      stack({ x: -14, y: 52, w: 84, h: 32 }, { posNameTF: label('', { size: TypeSize.small, ...ON_PICTURE }) }),
      'btn_red_xiao',
    ),
    starBox: starRow({ x: 0, y: -62 }),
  },
  { w: 124, h: 152 },
);

/** A companion that can be chosen from a list. */
@component('PetSwitchItem')
export class PetSwitchItem extends PetSwitchItemH {
  set selected(isSelected: boolean) {
    this.selectImg.visible = isSelected;
  }

  setData(pet: PetVo): void {
    this.petBox.setData(pet);
    this.tagBox.visible = pet.isBattle;
    this.posNameTF.text = PetHelper.PET_POS_DESC[pet.position] ?? '';
    showStars(this.starBox, pet.stage, 22);
  }
}
