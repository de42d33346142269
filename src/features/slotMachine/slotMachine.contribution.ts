import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { TigerMachineParser } from './TigerMachineParser';
import { TigerMachineWin } from './view/TigerMachineWin';

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.TIGER_MACHINE, TigerMachineParser),
  opens: (registry) => registry.regOpenView(UiId.TIGER_MACHINE, TigerMachineWin),
};
