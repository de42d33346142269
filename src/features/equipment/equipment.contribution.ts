import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { EquipmentModule } from './EquipmentModule';
import './EquipmentNetCmd';
import { EquipmentLineupGuide, EquipmentUpgradeGuide } from './guides';
import { EquipmentDeplaoyAWashScene } from './view/EquipmentDeplaoyAWashScene';
import './view/EquipmentIconItem';
import './wash/EquipmentWashResultWin';
import './EquipmentRewardParser';

export function register(): void {
  AttributeMgr.ins.register(AttrSourceType.EQUIPMENT, () => EquipmentModule.ins.getAttr());
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.EQUIPMENT, EquipmentDeplaoyAWashScene);
  },
  guides(registry) {
    registry.reg({ EquipmentLineupGuide, EquipmentUpgradeGuide });
  },
};
