import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ZeroBuyBtn } from './view/ZeroBuyBtn';
import { ZeroBuyWin } from './view/ZeroBuyWin';
import { ZeroBuyParser } from './ZeroBuyParser';

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.ZERO_BUY, ZeroBuyParser),
  opens: (registry) => registry.regOpenView(UiId.ZERO_BUY, ZeroBuyWin),
  buttons: (registry) => registry.regComponent(UiId.ZERO_BUY, ZeroBuyBtn),
};
