// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { button, image, label } from '#ui/layout/pieces';
import { EquipmentPreViewEntriesWin } from '../detail/EquipmentPreViewEntriesWin';
import { EquipmentUIMgr } from '../EquipmentUIMgr';
import type { EquipmentVoData } from '../EquipmentVoData';

const EquipmentWashAttrItemH = bind(
  CBaseView,
  {
    checkBgImg: image(LookPicture.field, { w: 48, h: 48, stretch: true }),
    checkImg: image('ui_tick', { over: true, w: 40, h: 40 }),
    attrTF: label('', { w: 320, align: 'left' }),
    showPreViewBtn: button('预览', { w: 112, h: 72, size: TypeSize.normal }),
  },
  { flow: 'row', frame: 'card', w: 560, h: 120 },
);

/** One choice of `EquipmentWashResultWin`. */
@component('EquipmentWashAttrItem')
export class EquipmentWashAttrItem extends EquipmentWashAttrItemH {
  /** The index of the washed entry that it shows; -1 stands for keeping the old ones. */
  index = -1;
  private soul: EquipmentVoData | undefined;

  override onShow(): void {
    this.addClick(this, () => EquipmentUIMgr.ins.equipmentWashCheck(this.index, true));
    this.addClick(this.showPreViewBtn, () => this.soul && EquipmentPreViewEntriesWin.openUI(this.soul, this.index));
  }

  setSelectAttr(index: number, soul: EquipmentVoData): void {
    this.index = index;
    this.soul = soul;
    this.attrTF.text = index < 0 ? '保留原有属性' : (AttributeMgr.getAttrStr(soul.washRandomAttrs)[index] ?? '');
    this.showPreViewBtn.visible = index >= 0;
    this.setCheckImgState(false);
  }

  get isCheck(): boolean {
    return this.checkImg.visible;
  }

  setCheckImgState(isTicked: boolean): void {
    this.checkImg.visible = isTicked;
  }
}
