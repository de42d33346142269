import type { FeatureEntry } from '#main/FeatureEntry';
import { MartialArtsCultivateComposeGuide, MartialArtsCultivateGuide } from './guides';
import './CultivationModule';
import './CultivationParser';

export const entry: FeatureEntry = {
  guides(registry) {
    registry.reg({ MartialArtsCultivateGuide, MartialArtsCultivateComposeGuide });
  },
};
