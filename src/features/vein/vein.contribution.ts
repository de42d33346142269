import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { VeinChongGuide } from './guides';
import { VeinMainView } from './view/VeinMainView';
import './VeinModule';
import './VeinNetCmd';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.VEIN, VeinMainView);
  },
  guides(registry) {
    registry.reg({ VeinChongGuide });
  },
};
