import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import './EscortModule';
import './EscortNetCmd';
import { EscortGuide } from './guides';
import { EscortScene } from './view/EscortScene';

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.ESCORT, EscortScene),
  guides: (registry) => registry.reg({ EscortGuide }),
};
