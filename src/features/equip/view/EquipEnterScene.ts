import { component } from '#engine/scene/ClassRegistry';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { openSelector } from '#ui/openSelector';
import { EquipRefineView } from '../refine/EquipRefineView';

/** The home of the gear's functions. It opens on the tab that is asked for, else on one with a red point. */
@component('EquipEnterScene')
export class EquipEnterScene extends TabbedScene {
  override onInit(): void {
    this.comView.isOpenAir = true;
  }

  override onRefresh(param?: unknown): void {
    const listed = UiSettingLO.get(UiId.EQUIP_ENTER)?.storageBoxData ?? [];
    const tabs = [new TabData(UiId.EQUIP_REFINE, EquipRefineView)].filter(
      (tab) => listed.includes(tab.uiId) && tab.checkCanSelect(),
    );
    const asked = tabs.findIndex(({ uiId }) => uiId === openSelector(param, ''));
    const lit = tabs.findIndex(({ redPointName }) => RedPointMgr.ins.getRedPointVod(redPointName).checkLight());
    this.comView.setData(tabs, asked >= 0 ? asked : Math.max(lit, 0));
  }
}
