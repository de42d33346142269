import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { CustomGiftParser } from './CustomGiftParser';
import { CustomGiftWin } from './view/CustomGiftWin';

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.CUSTOM_GIFT, CustomGiftParser),
  opens: (registry) => registry.regOpenView(UiId.CUSTOM_GIFT, CustomGiftWin),
};
