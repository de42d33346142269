import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ImmortalPredestinationWin } from './view/ImmortalPredestinationWin';

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.IMMORTAL_PREDESTINATION, ImmortalPredestinationWin),
};
