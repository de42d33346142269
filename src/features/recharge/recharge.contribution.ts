import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ChargeWin } from './view/ChargeWin';

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.CHARGE, ChargeWin),
};
