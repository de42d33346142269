import { component } from '#engine/scene/ClassRegistry';
import { drawKind } from '#features/pet/list/view/PetCardItem';
import { PetCardItemH } from '#features/pet/list/view/PetCardItem.h';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { Candidate } from '../../buildings/Staff';

const InstallationSettledSelectItemH = bind(PetCardItemH, {
  coverImg: image('ui_mask', { x: 0, y: 0, w: 144, h: 204, stretch: true }),
  buildNameTF: label('', { x: 0, y: 24, w: 132, size: TypeSize.small, ...ON_PICTURE }),
  selectImg: image(LookPicture.selected, { x: 0, y: 0, w: 164, h: 224, stretch: true }),
  gouImg: image('ui_check', { x: 50, y: 78, w: 44, h: 44 }),
  tuijianImg: image('tiny_seal_荐', { x: 50, y: -16, w: 40, h: 40 }),
});

export interface StaffCardLook {
  /** Where the companion works, or that the player has to find him first. */
  note: string;
  isCovered: boolean;
  isChosen: boolean;
  /** The companion works elsewhere, and the player has to free him first. */
  isTaken?: boolean;
  isSuited: boolean;
}

/** A companion who could work in a building. */
@component('InstallationSettledSelectItem')
export class InstallationSettledSelectItem extends InstallationSettledSelectItemH {
  setData({ baseId, pet }: Candidate, look: StaffCardLook, onTap: () => void): void {
    drawKind(this, PetBaseConfigLO.get(baseId), pet?.stageLv ?? 0);
    this.lvTF.text = pet ? `${pet.level}级` : '';
    this.tagImg.visible = this.redImg.visible = false;
    this.coverImg.visible = look.isCovered;
    this.buildNameTF.text = look.note;
    this.selectImg.visible = look.isChosen;
    this.gouImg.visible = look.isTaken ?? false;
    this.tuijianImg.visible = look.isSuited;
    this.setTap(onTap);
  }
}
