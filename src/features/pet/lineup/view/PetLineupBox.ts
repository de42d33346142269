import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import type { PetVo } from '../../model/PetVo';
import { PetIconBox } from '../../view/PetIconBox';

const PetLineupBoxH = bind(
  CBaseView,
  {
    petBox: view(() => PetIconBox),
    emptyBox: image('icon_plus', { w: 48, h: 48 }),
    levelTF: label('', { x: 46, y: -36, size: TypeSize.small, align: 'right', ...ON_PICTURE }),
  },
  { flow: 'stack' },
);

/** A companion's head with its level, or a free place. */
@component('PetLineupBox')
export class PetLineupBox extends PetLineupBoxH {
  setData(pet: PetVo | undefined): void {
    this.emptyBox.visible = !pet;
    this.petBox.setLO(pet?.baseLO);
    this.levelTF.text = pet ? `${pet.level}` : '';
  }
}
