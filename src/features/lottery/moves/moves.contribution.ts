import type { FeatureEntry } from '#main/FeatureEntry';
import { MartialArtsZhaoshiLotteryGuide } from './guides';

export const entry: FeatureEntry = {
  guides: (registry) => registry.reg({ MartialArtsZhaoshiLotteryGuide }),
};
