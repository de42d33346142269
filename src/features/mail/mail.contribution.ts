import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import './EmailModule';
import './EmailNetCmd';
import { EmailWin } from './view/EmailWin';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.EMAIL, EmailWin);
  },
};
