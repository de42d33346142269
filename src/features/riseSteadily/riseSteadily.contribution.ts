import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { RiseSteadilyParser } from './RiseSteadilyParser';
import { RiseSteadilyBtn } from './view/RiseSteadilyBtn';
import { RiseSteadilyWin } from './view/RiseSteadilyWin';

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.RISE_STEADILY, RiseSteadilyParser),
  opens: (registry) => registry.regOpenView(UiId.RISE_STEADILY, RiseSteadilyWin),
  buttons: (registry) => registry.regComponent(UiId.RISE_STEADILY, RiseSteadilyBtn),
};
