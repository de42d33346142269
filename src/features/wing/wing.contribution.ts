import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { PetUpgradeGuide } from './guides';
import { WingTabWin } from './view/WingTabWin';
import './WingModule';
import './WingNetCmd';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.WING, WingTabWin);
  },
  guides(registry) {
    registry.reg({ PetUpgradeGuide });
  },
};
