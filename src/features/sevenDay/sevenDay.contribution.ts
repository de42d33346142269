import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { DayLuckyParser } from './DayLuckyParser';
import './SevenDayNetCmd';
import { SevenDaysScene } from './view/SevenDaysScene';

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.SEVEN_DAY, DayLuckyParser),
  tabs: (registry) => registry.regView(UiId.SEVEN_DAY, SevenDaysScene),
};
