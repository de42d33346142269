import { ActivityType } from '#features/activity/ActivityType';
import type { FeatureEntry } from '#main/FeatureEntry';
import { FortuneCatParser } from './FortuneCatParser';
import './view/WealthGodView';

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.FORTUNE_CAT, FortuneCatParser),
};
