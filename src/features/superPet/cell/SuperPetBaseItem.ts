import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { MIDDLE } from './pieces';

const SuperPetBaseItemH = bind(
  CBaseView,
  {
    qualityImg: image('', { ...MIDDLE, w: 112, h: 112 }),
    iconImg: image('', { ...MIDDLE, w: 88, h: 88 }),
    levelTF: label('', { x: 44, y: -32, size: TypeSize.small, align: 'right', ...ON_PICTURE }),
    battleBox: image('tiny_seal_出战', { x: -36, y: 36, w: 48, h: 48 }),
  },
  { w: 112, h: 112 },
);

/** A pet's head with its level. */
@component('SuperPetBaseItem')
export class SuperPetBaseItem extends SuperPetBaseItemH {
  setData(pet: SuperPetVoData): void {
    this.iconImg.skin = pet.petBaseImg;
    this.qualityImg.skin = pet.baseQuailtyImg;
    this.levelTF.text = `${pet.level}`;
    this.battleBox.visible = pet.battle;
  }
}
