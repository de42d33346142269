import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { CorpsDonateWin } from './CorpsDonateWin';
import { CorpsDonateGuide } from './guides';

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.CORPS_DONATE, CorpsDonateWin),
  guides: (registry) => registry.regMainOnly({ CorpsDonateGuide }),
};
