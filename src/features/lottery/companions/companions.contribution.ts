import type { FeatureEntry } from '#main/FeatureEntry';
import { PetLotteryGuide } from './guides';

export const entry: FeatureEntry = {
  guides: (registry) => registry.reg({ PetLotteryGuide }),
};
