import { component } from '#engine/scene/ClassRegistry';
import type { PetVo } from '#features/pet/model/PetVo';
import { PetIconBox } from '#features/pet/view/PetIconBox';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, view } from '#ui/layout/pieces';
import { showStars, starRow } from '#ui/widgets/star/starRow';
import { LineupMgr } from '../../LineupMgr';
import { emptyPlace, HEAD_SIZE, headLevel, MIDDLE } from './pieces';

const STAR_SIZE = 20;

const LineupPetSlotItemH = bind(
  CBaseView,
  {
    emptyBox: emptyPlace(HEAD_SIZE),
    box: box(
      { ...MIDDLE, ...HEAD_SIZE },
      {
        petBox: view(() => PetIconBox, MIDDLE),
        levelTF: headLevel(),
        starBox: starRow({ x: 0, y: -40 }),
      },
    ),
  },
  HEAD_SIZE,
);

/** The place of a companion. */
@component('LineupPetSlotItem')
export class LineupPetSlotItem extends LineupPetSlotItemH {
  private pet: PetVo | undefined;

  setData(pet: PetVo | undefined): void {
    this.pet = pet;
    this.emptyBox.visible = !pet;
    this.box.visible = !!pet;
    if (!pet) return;
    this.petBox.setLO(pet.baseLO);
    this.levelTF.text = `${pet.level}级`;
    showStars(this.starBox, pet.stage, STAR_SIZE);
  }

  toggle(): void {
    if (this.pet) LineupMgr.ins.lineupPet(this.pet);
  }
}
