import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import './EquipmentModule';
import './EquipmentNetCmd';
import { EquipmentLineupGuide, EquipmentUpgradeGuide } from './guides';
import { EquipmentDeplaoyAWashScene } from './view/EquipmentDeplaoyAWashScene';
import './view/EquipmentIconItem';
import './wash/EquipmentWashResultWin';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.EQUIPMENT, EquipmentDeplaoyAWashScene);
  },
  guides(registry) {
    registry.reg({ EquipmentLineupGuide, EquipmentUpgradeGuide });
  },
};
