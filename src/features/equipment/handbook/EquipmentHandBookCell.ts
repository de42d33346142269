import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { EquipmentStateMgr } from '../detail/EquipmentStateMgr';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentState } from '../EquipmentState';
import { EquipmentBaseItem } from '../view/EquipmentBaseItem';
import { EquipmentHandBookMgr, HandBookState } from './EquipmentHandBookMgr';

const EquipmentHandBookCellH = bind(
  CBaseView,
  {
    baseItem: view(() => EquipmentBaseItem, { x: 0, y: 14 }),
    coverImg: image('ui_mask', { x: 0, y: 14, w: 112, h: 112, stretch: true }),
    rewImg: image('ui_emblem_present', { x: 0, y: 14, w: 72, h: 72 }),
    nameTF: label('', { x: 0, y: -60, w: 120, size: TypeSize.small }),
  },
  { w: 124, h: 152 },
);

/** One kind of soul. A tap on one whose reward waits activates all such; on any other it opens the detail. */
@component('EquipmentHandBookCell')
export class EquipmentHandBookCell extends EquipmentHandBookCellH {
  private baseId = 0;

  override onShow(): void {
    this.addClick(this, this.open, true);
  }

  setData(baseId: number): void {
    const state = EquipmentHandBookMgr.ins.handBookState(baseId);
    const soul = EquipmentHandBookMgr.ins.createHandBookVo(baseId);
    this.baseId = baseId;
    this.baseItem.setDetailData(soul, true, false);
    this.nameTF.text = soul.name;
    this.coverImg.visible = state !== HandBookState.ACTIVATED;
    this.rewImg.visible = state === HandBookState.OBTAINED;
  }

  private open(): void {
    const book = EquipmentHandBookMgr.ins;
    if (book.handBookState(this.baseId) === HandBookState.OBTAINED) {
      EquipmentModule.ins.setOperate(EquipmentState.ACTIVEHANDBOOK, book.handBookOneKeyActivateBaseId);
    } else {
      EquipmentStateMgr.ins.openReplaceWin(book.createHandBookVo(this.baseId), EquipmentState.HANDBOOK);
    }
  }
}
