import type { FeatureEntry } from '#main/FeatureEntry';
import { MartialArtsCultivateComposeGuide, MartialArtsCultivateGuide } from './guides';
import './CultivationModule';

export const entry: FeatureEntry = {
  guides(registry) {
    registry.reg({ MartialArtsCultivateGuide, MartialArtsCultivateComposeGuide });
  },
};
