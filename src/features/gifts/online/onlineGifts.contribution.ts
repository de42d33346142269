import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { MainPlace } from '#main/scene/MainPlace';
import { OnlineGiftParser } from './OnlineGiftParser';
import { DayGiftEntryView } from './view/DayGiftEntryView';
import { DayGiftView } from './view/DayGiftView';

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.ONLINE_GIFT, OnlineGiftParser),
  opens: (registry) => registry.regOpenView(UiId.DAY_GIFT, DayGiftView, OnlineGiftParser.isOpenGift),
  widgets: (widgets) => widgets.add(DayGiftEntryView, MainPlace.dayGift),
};
