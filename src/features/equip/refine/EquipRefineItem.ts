// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, redDot, spine, view } from '#ui/layout/pieces';
import { EquipModule } from '../EquipModule';
import { EquipBaseItem } from '../view/cells/EquipBaseItem';
import { EquipRefineMgr } from './EquipRefineMgr';

const EquipRefineItemH = bind(
  CBaseView,
  {
    baseItem: view(() => EquipBaseItem),
    selectImg: image(LookPicture.selected, { w: 122, h: 122, stretch: true }),
    redImg: redDot({ x: 48, y: 48 }),
    slotSpine: spine('fx_zhuangbei_jihuo', { x: 0, y: 0, visible: false }),
  },
  { flow: 'stack', w: 110, h: 110 },
);

/** A worn piece with the refine level of its slot. */
@component('EquipRefineItem')
export class EquipRefineItem extends EquipRefineItemH {
  setData<Row extends { equipType: number }>(row: Row, onTap?: (row: Row) => void): void {
    const piece = EquipModule.ins.oldEquip(row.equipType);
    this.selectImg.visible = this.redImg.visible = false;
    this.baseItem.visible = !!piece;
    if (!piece) return;
    this.baseItem.setData(piece, undefined, () => onTap?.(row));
    this.baseItem.setLevel(`+${EquipRefineMgr.ins.typeLevel(row.equipType)}`);
    this.baseItem.allowClick(true);
  }

  playAni(): void {
    this.slotSpine.visible = true;
    this.slotSpine.playDefault();
  }
}
