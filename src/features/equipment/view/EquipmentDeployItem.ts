import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, redDot, stack } from '#ui/layout/pieces';
import { EquipmentStateMgr } from '../detail/EquipmentStateMgr';
import { EquipmentRefineMgr } from '../EquipmentRefineMgr';
import { EquipmentState } from '../EquipmentState';
import { EquipmentUIMgr } from '../EquipmentUIMgr';
import type { EquipmentVoData } from '../EquipmentVoData';
import { EquipmentWashMgr } from '../wash/EquipmentWashMgr';

const EquipmentDeployItemH = bind(
  CBaseView,
  {
    deployDkImg: image('', { w: 104, h: 104 }),
    deployImg: image('', { w: 68, h: 68 }),
    levelBox: backed(
      stack({ x: 0, y: -42, w: 72, h: 28 }, { levelTF: label('', { size: TypeSize.small, color: Look.paper }) }),
      LookPicture.plate,
    ),
    redImg: redDot({ x: 36, y: 36 }),
    clickNode: box({ w: 104, h: 104 }),
    removeBtn: button('', { skin: LookPicture.closeButton, x: 48, y: 44, w: 44, h: 44 }),
  },
  { flow: 'stack', w: 104, h: 104 },
);

/** A worn soul, or the one in the wash slot. Without a soul it is hidden. */
@component('EquipmentDeployItem')
export class EquipmentDeployItem extends EquipmentDeployItemH {
  data: EquipmentVoData | undefined;
  private isWashMode = false;

  override onShow(): void {
    this.addClick(this.clickNode, this.openDetail);
    this.addClick(this.removeBtn, this.takeOut);
  }

  setData(soul: EquipmentVoData | undefined, isWashMode = false, canRemove = true): void {
    this.data = soul;
    this.isWashMode = isWashMode;
    this.visible = !!soul;
    if (!soul) return;
    this.deployImg.skin = soul.icon;
    this.deployDkImg.skin = `dizuo_${soul.quality}`;
    this.levelTF.text = `${EquipmentRefineMgr.ins.curSlotLevel(soul.type)}级`;
    this.levelBox.visible = !isWashMode;
    this.redImg.visible = !isWashMode && EquipmentRefineMgr.ins.isCanUpgradeByType(soul.type);
    this.removeBtn.visible = isWashMode && canRemove;
  }

  /** Until the result has been seen, the soul stays in the slot, and nothing covers it. */
  private get isBeingWashed(): boolean {
    return this.isWashMode && EquipmentWashMgr.ins.isDirty;
  }

  private takeOut(): void {
    if (!this.isBeingWashed) EquipmentUIMgr.ins.equipmentRmoveChange();
  }

  private openDetail(): void {
    if (this.isBeingWashed) return;
    EquipmentStateMgr.ins.openReplaceWin(
      this.data,
      this.isWashMode ? EquipmentState.REMOVE : EquipmentState.STRENGTHEN,
    );
  }
}
