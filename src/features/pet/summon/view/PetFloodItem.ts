// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import type { PetBaseConfig } from '#model/player/PetBaseConfig';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { PetIconBox } from '../../view/PetIconBox';

const PetFloodItemH = bind(
  CBaseView,
  {
    petBox: view(() => PetIconBox, { x: 0, y: 16 }),
    selectImg: image(LookPicture.selected, { x: 0, y: 16, w: 124, h: 124, stretch: true }),
    nameTF: label('', { x: 0, y: -62, w: 120 }),
  },
  { w: 128, h: 160 },
);

/** A kind that the player can choose to wait for. */
@component('PetFloodItem')
export class PetFloodItem extends PetFloodItemH {
  declare dataSource: PetBaseConfig;

  set selected(isSelected: boolean) {
    this.selectImg.visible = isSelected;
  }

  show(onPick: (kind: PetBaseConfig) => void): void {
    this.addClick(this, () => onPick(this.dataSource), true);
    this.petBox.setLO(this.dataSource);
    this.nameTF.text = this.dataSource.name;
  }
}
