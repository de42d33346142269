import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { EquipmentRefineMgr } from '../EquipmentRefineMgr';
import { EquipmentUIMgr } from '../EquipmentUIMgr';
import type { EquipmentVoData } from '../EquipmentVoData';
import { EquipmentBaseItemH } from './EquipmentBaseItem.h';

/** The cell of an artifact soul; in the bag it has a check box for decomposition. */
@component('EquipmentBaseItem')
export class EquipmentBaseItem extends EquipmentBaseItemH {
  /** A tap anywhere but on the check box. */
  onTap: ((soul: EquipmentVoData) => void) | undefined;
  private soul: EquipmentVoData | undefined;

  override onShow(): void {
    this.addClick(this.qualityImg, () => this.soul && this.onTap?.(this.soul), true);
    this.addClick(this.checkBox, this.toggleMark, true);
  }

  setListData(soul: EquipmentVoData, showsCheckBox = false): void {
    this.showSoul(soul);
    this.levelTF.visible = false;
    this.newImg.visible = soul.isNew;
    this.suoImg.visible = soul.isSuo;
    this.checkBox.visible = showsCheckBox;
    this.checkBgImg.visible = !soul.isSuo;
    this.checkImg.visible = soul.isDecom;
  }

  /** The level is the slot's refine level; in the handbook the highest there is. */
  setDetailData(soul: EquipmentVoData, isHandbook = false, showsLevel = true): void {
    const refine = EquipmentRefineMgr.ins;
    this.showSoul(soul);
    this.levelTF.visible = showsLevel;
    this.levelTF.text = `${isHandbook ? (refine.slotMaxLevelLo?.level ?? 0) : refine.curSlotLevel(soul.type)}级`;
    this.newImg.visible = this.suoImg.visible = this.checkBox.visible = false;
    this.node.isTouchPaused = true;
  }

  private showSoul(soul: EquipmentVoData): void {
    this.soul = soul;
    this.qualityImg.skin = soul.qualityLo?.dkColor ?? '';
    this.iconDkImg.skin = `dizuo_${soul.quality}`;
    this.iconImg.skin = soul.icon;
  }

  private toggleMark(): void {
    const { soul } = this;
    if (!soul) return;
    if (soul.isSuo) {
      App.tips.toast('锁定不能选择分解');
      return;
    }
    this.checkImg.visible = soul.isDecom = !soul.isDecom;
    GuideMgr.ins.upDis();
    GuideTriggerMgr.ins.upDis();
    EquipmentUIMgr.ins.equipmentDecompositionCheck();
  }
}
