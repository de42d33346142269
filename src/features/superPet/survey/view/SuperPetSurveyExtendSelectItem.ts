import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import { MIDDLE } from '../../cell/pieces';
import { SuperPetBaseItem } from '../../cell/SuperPetBaseItem';
import type { SuperPetVoData } from '../../model/SuperPetVoData';

const SuperPetSurveyExtendSelectItemH = bind(
  CBaseView,
  {
    diImg: image('img_common_pzk00', { ...MIDDLE, w: 112, h: 112 }),
    addImg: image('plus', { ...MIDDLE, w: 56, h: 56 }),
    baseItem: view(() => SuperPetBaseItem, { ...MIDDLE, visible: false }),
  },
  { w: 112, h: 112 },
);

/** The place of a pet that the player has to choose: a plus, then its head. */
@component('SuperPetSurveyExtendSelectItem')
export class SuperPetSurveyExtendSelectItem extends SuperPetSurveyExtendSelectItemH {
  setData(pet: SuperPetVoData | undefined): void {
    this.diImg.visible = this.addImg.visible = !pet;
    this.baseItem.visible = !!pet;
    if (pet) this.baseItem.setData(pet);
  }
}
