import { component } from '#engine/scene/ClassRegistry';
import { EquipForgeUpQualityView } from '#features/equip/forge/EquipForgeUpQualityView';
import { EquipForgeView } from '#features/equip/forge/EquipForgeView';
import { MartialArtsEquipMgr } from '#features/martialArtsEquip/model/MartialArtsEquipMgr';
import { MartialArtsEquipWashView } from '#features/martialArtsEquip/raise/MartialArtsEquipWashView';
import { UiId } from '#framework/UiId';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import type { Sample } from '../Sample';

/** The tabs use the UI ids of open functions, from which they get their buttons. */
@component('ClosedGearTabsSample')
class ClosedGearTabs extends TabbedScene {
  override onShow(): void {
    this.comView.setData([
      new TabData(UiId.MARTIAL_ARTS_EQUIP_REFINE, MartialArtsEquipWashView),
      new TabData(UiId.MARTIAL_ARTS_EQUIP_UPSTAGE, EquipForgeView),
      new TabData(UiId.MARTIAL_ARTS_EQUIP_UPQAULITY, EquipForgeUpQualityView),
    ]);
  }
}

/** The tabs that no scene offers: the wash of a move, and the forging of gear. */
export const sample: Sample = async ({ login }) => {
  await login();
  const [onlyId] = MartialArtsEquipMgr.ins.equipTypeOnlyIds(UiId.MARTIAL_ARTS_EQUIP_REFINE);
  if (onlyId) MartialArtsEquipMgr.ins.setSelecOnlyId(onlyId);
  ClosedGearTabs.openUI();
};
