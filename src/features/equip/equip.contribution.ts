import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { EquipModule } from './EquipModule';
import './EquipNetCmd';
import './forge/EquipForgeUpQualityView';
import './forge/EquipForgeView';
import { EquipWearGuide } from './guides';
import './view/EquipCompareWin';
import './view/EquipEmptyView';
import './view/EquipEnterBtn';
import { EquipEnterScene } from './view/EquipEnterScene';
import './EquipRewardParser';

export function register(): void {
  AttributeMgr.ins.register(AttrSourceType.EQUIP, () => EquipModule.ins.getAttr());
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.EQUIP_ENTER, EquipEnterScene);
    for (const tab of [UiId.EQUIP_REFINE, UiId.EQUIP_FORGE, UiId.EQUIP_UP_QUALITY]) {
      registry.regOpenView(tab, EquipEnterScene, undefined, tab);
    }
  },
  guides(registry) {
    registry.reg({ EquipWearGuide });
  },
};
