import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { MidAutumnParser } from './MidAutumnParser';
import { MidAutumnView } from './view/MidAutumnView';

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.MID_AUTUMN, MidAutumnParser),
  tabs: (registry) => registry.regView(UiId.MID_AUTUMN_WISH, MidAutumnView),
};
