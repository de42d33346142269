import { component } from '#engine/scene/ClassRegistry';
import { BagModule } from '#model/bag/BagModule';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { EggRow } from '../../model/rows';

const SuperPetIncubateSelectDenItemH = bind(
  CBaseView,
  {
    maskImg: image('', { x: 0, y: 28, w: 112, h: 112 }),
    denImg: image('', { x: 0, y: 28, w: 88, h: 88 }),
    checkBox: image(LookPicture.selected, { x: 0, y: 28, w: 124, h: 124, stretch: true }),
    numTF: label('', { x: 44, y: -8, size: TypeSize.small, align: 'right', ...ON_PICTURE }),
    denNameTF: label('', { x: 0, y: -52, w: 128, size: TypeSize.small }),
  },
  { w: 132, h: 184 },
);

/** A kind of egg, and how many the player has. */
@component('SuperPetIncubateSelectDenItem')
export class SuperPetIncubateSelectDenItem extends SuperPetIncubateSelectDenItemH {
  itemLo: EggRow | undefined;

  setData(egg: EggRow, isSelected = false): void {
    const owned = BagModule.ins.getItemNumByBaseID(egg.id);
    this.itemLo = egg;
    this.denImg.skin = egg.egeImg;
    this.denImg.gray = owned === 0;
    this.maskImg.skin = egg.egeMask;
    this.denNameTF.text = ItemConfigLO.get(egg.id)?.name ?? '';
    this.numTF.text = `${owned}`;
    this.checkBox.visible = isSelected;
  }
}
