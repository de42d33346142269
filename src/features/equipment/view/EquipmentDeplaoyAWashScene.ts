import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullView } from '#ui/frames/CommonFullView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { EquipmentDeplaoyView } from '../deploy/EquipmentDeplaoyView';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentRefineMgr } from '../EquipmentRefineMgr';
import { askToSaveWash } from '../wash/askToSaveWash';
import { EquipmentWashMgr } from '../wash/EquipmentWashMgr';
import { EquipmentWashView } from '../wash/EquipmentWashView';

const EquipmentDeplaoyAWashSceneH = bind(CBaseScene, {
  comView: view(() => CommonFullView, { grow: true, fill: true }),
});

/** The scene of the artifact souls. A wash result that waits is shown first, and asked about before leaving. */
@component('EquipmentDeplaoyAWashScene')
export class EquipmentDeplaoyAWashScene extends EquipmentDeplaoyAWashSceneH {
  override onShow(): void {
    const tabs = [
      new TabData(UiId.EQUIPMENT_DEPLOY, EquipmentDeplaoyView),
      new TabData(UiId.EQUIPMENT_WASH, EquipmentWashView),
    ];
    const beginsWithWash = !EquipmentRefineMgr.ins.isReFineUnlock || !!EquipmentWashMgr.ins.waitingSoul;
    EquipmentModule.ins.keepsWashLocks = true;
    this.addClick(this.getCloseBtn(), this.leave);
    this.comView.setData(tabs, beginsWithWash ? 1 : 0);
  }

  override onHide(): void {
    EquipmentModule.ins.keepsWashLocks = false;
    EquipmentModule.ins.resetLockIndexes();
  }

  getCloseBtn() {
    return this.comView.getCloseBtn();
  }

  /** While its tab is selected. */
  get deployView(): EquipmentDeplaoyView | undefined {
    const shown = this.comView.getCurrentSelectView();
    return shown instanceof EquipmentDeplaoyView ? shown : undefined;
  }

  private leave(): void {
    const soul = EquipmentWashMgr.ins.waitingSoul;
    if (soul) askToSaveWash(soul.id, () => this.closeSelf());
    else this.closeSelf();
  }
}
