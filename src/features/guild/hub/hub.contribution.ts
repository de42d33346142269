import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ExpeditionScene } from './ExpeditionScene';

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.CORPS_EXPEDITION, ExpeditionScene, () => true),
};
