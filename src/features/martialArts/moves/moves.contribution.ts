import type { FeatureEntry } from '#main/FeatureEntry';
import { MartialArtsZhaoshiWearGuide } from './guides';

export const entry: FeatureEntry = {
  guides(registry) {
    registry.reg({ MartialArtsZhaoshiWearGuide });
  },
};
