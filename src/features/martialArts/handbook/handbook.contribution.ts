import type { FeatureEntry } from '#main/FeatureEntry';
import { MartialArtsHandbookGuide } from './guides';

export const entry: FeatureEntry = {
  guides(registry) {
    registry.reg({ MartialArtsHandbookGuide });
  },
};
