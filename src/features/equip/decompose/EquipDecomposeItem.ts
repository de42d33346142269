import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import type { EquipVoData } from '../EquipVoData';
import { EquipBaseItem } from '../view/cells/EquipBaseItem';
import { showInQuality } from '../view/showInQuality';

const EquipDecomposeItemH = bind(
  CBaseView,
  {
    baseItem: view(() => EquipBaseItem, { x: 0, y: 14 }),
    selectImg: image(LookPicture.selected, { x: 0, y: 14, w: 122, h: 122, stretch: true }),
    tickBgImg: image(LookPicture.field, { x: -36, y: 50, w: 44, h: 44, stretch: true }),
    tickImg: image('ui_tick', { x: -36, y: 50, w: 36, h: 36 }),
    nameTF: label('', { x: 0, y: -60, w: 128, size: TypeSize.small }),
  },
  { w: 132, h: 152 },
);

/** A piece in the decompose panel. */
@component('EquipDecomposeItem')
export class EquipDecomposeItem extends EquipDecomposeItemH {
  setData(piece: EquipVoData, isSelected = false): void {
    this.baseItem.setData(piece);
    showInQuality(this.nameTF, piece.name, piece);
    this.selectImg.visible = this.tickBgImg.visible = this.tickImg.visible = isSelected;
  }
}
