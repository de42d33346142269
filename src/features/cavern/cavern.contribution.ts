import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import './CavernModule';
import './CavernNetCmd';
import { CavernPlayCellGuide } from './guides';
import { CavernScene } from './view/CavernScene';

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.CAVERN, CavernScene),
  guides: (registry) => registry.reg({ CavernPlayCellGuide }),
};
