import { component } from '#engine/scene/ClassRegistry';
import { RedPointMgr } from '#framework/RedPointMgr';
import { UiId } from '#framework/UiId';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullView } from '#ui/frames/CommonFullView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { EquipRefineView } from '../refine/EquipRefineView';

const EquipEnterSceneH = bind(CBaseScene, {
  comView: view(() => CommonFullView, { grow: true, fill: true }, { isOpenAir: true }),
});

/** The home of the gear's functions. It opens on the tab that is asked for, else on one with a red point. */
@component('EquipEnterScene')
export class EquipEnterScene extends EquipEnterSceneH {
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
