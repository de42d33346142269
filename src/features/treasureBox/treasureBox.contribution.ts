import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { TreasureBoxBackGuide, TreasureBoxGuide } from './guides';
import './TreasureBoxModule';
import './TreasureBoxNetCmd';
import './TreasureBoxParser';
import { TreasureBoxScene } from './view/TreasureBoxScene';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.TREASURE_BOX, TreasureBoxScene);
  },
  guides(registry) {
    registry.reg({ TreasureBoxGuide });
    registry.regMainOnly({ TreasureBoxBackGuide });
  },
};
