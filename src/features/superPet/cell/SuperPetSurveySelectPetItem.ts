import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { SuperPetBaseItem } from './SuperPetBaseItem';
import { SuperPetBreedBadge } from './SuperPetBreedBadge';

const SuperPetSurveySelectPetItemH = bind(
  CBaseView,
  {
    baseItem: view(() => SuperPetBaseItem, { x: 0, y: 18 }),
    selectImg: image(LookPicture.selected, { x: 0, y: 18, w: 124, h: 124, stretch: true }),
    petNameTF: label('', { x: 0, y: -58, w: 128, size: TypeSize.small }),
    curBox: view(() => SuperPetBreedBadge, { x: 0, y: -58 }),
  },
  { w: 132, h: 160 },
);

/** A pet in a list to choose from, above its name or its stage of aptitude. */
@component('SuperPetSurveySelectPetItem', 'SuperPetDevelopSelfInfoItem')
export class SuperPetSurveySelectPetItem extends SuperPetSurveySelectPetItemH {
  setData(pet: SuperPetVoData, isSelected = false, showsAptitude = false): void {
    this.baseItem.setData(pet);
    this.selectImg.visible = isSelected;
    this.petNameTF.visible = !showsAptitude;
    this.petNameTF.text = pet.name;
    this.curBox.visible = showsAptitude;
    this.curBox.show(pet.IntelligenceInfoLo);
  }
}
