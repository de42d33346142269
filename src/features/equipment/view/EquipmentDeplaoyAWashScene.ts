import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { EquipmentDeplaoyView } from '../deploy/EquipmentDeplaoyView';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentMsg } from '../EquipmentMsg';
import { EquipmentRefineMgr } from '../EquipmentRefineMgr';
import { askToSaveWash } from '../wash/askToSaveWash';
import { EquipmentWashMgr } from '../wash/EquipmentWashMgr';
import { EquipmentWashView } from '../wash/EquipmentWashView';

const WASH_TAB = 1;
/** The events with which the result of a wash may have come. */
const BRINGS_RESULT = [EquipmentMsg.EQUIPMENT_WASH_CHANGE, EquipmentMsg.EQUIPMENT_GET_CHANGE];

/** The scene of the artifact souls. A wash result that waits is shown first, and asked about before leaving. */
@component('EquipmentDeplaoyAWashScene')
export class EquipmentDeplaoyAWashScene extends TabbedScene {
  /** The result came when the player had already turned to the other tab. */
  private isUnseen = false;

  override regView(): void {
    this.regViewFun(EquipmentModule.ins, BRINGS_RESULT, () => {
      this.isUnseen = this.comView.selectIndex !== WASH_TAB;
    });
  }

  override onShow(): void {
    const tabs = [
      new TabData(UiId.EQUIPMENT_DEPLOY, EquipmentDeplaoyView),
      new TabData(UiId.EQUIPMENT_WASH, EquipmentWashView),
    ];
    const beginsWithWash = !EquipmentRefineMgr.ins.isReFineUnlock || !!EquipmentWashMgr.ins.waitingSoul;
    EquipmentModule.ins.keepsWashLocks = true;
    this.addClick(this.getCloseBtn(), this.leave);
    this.comView.setData(tabs, beginsWithWash ? WASH_TAB : 0);
  }

  override onHide(): void {
    EquipmentModule.ins.keepsWashLocks = false;
    EquipmentModule.ins.resetLockIndexes();
  }

  private leave(): void {
    const soul = EquipmentWashMgr.ins.waitingSoul;
    if (!soul) this.closeSelf();
    else if (this.isUnseen && this.comView.selectIndex !== WASH_TAB) {
      this.isUnseen = false;
      this.comView.selectIndex = WASH_TAB;
    } else askToSaveWash(soul.id, () => this.closeSelf());
  }
}
