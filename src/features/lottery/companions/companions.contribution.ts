import type { FeatureEntry } from '#main/FeatureEntry';
import { PetLotteryGuide } from './guides';
import './PetLotteryView';

export const entry: FeatureEntry = {
  guides: (registry) => registry.reg({ PetLotteryGuide }),
};
