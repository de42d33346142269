// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { column, view } from '#ui/layout/pieces';
import { StarType } from '#ui/widgets/star/StarType';
import { showStars, starRow } from '#ui/widgets/star/starRow';
import type { PetVo } from '../model/PetVo';
import { PetBuffGrid } from './PetBuffGrid';
import { PetIconBox } from './PetIconBox';

const PetSkillsItemH = bind(
  CBaseView,
  {
    headBox: column({ x: -256, y: 0, gap: 0 }, { petBox: view(() => PetIconBox), starBox: starRow({ h: 24 }) }),
    skillBox: view(() => PetBuffGrid, { x: 64, y: 0 }),
  },
  { frame: 'card', w: 656, h: 200 },
);

/** One companion with its passives, as a row of a list. */
@component('PetSkillsItem')
export class PetSkillsItem extends PetSkillsItemH {
  setData(pet: PetVo): void {
    const scale = pet.isSoul ? 0.7 : 1;
    this.skillBox.scaleXY(scale, scale).setData(pet);
    this.petBox.setLO(pet.baseLO);
    showStars(this.starBox, pet.stage, 22, StarType.FIRE);
  }
}
