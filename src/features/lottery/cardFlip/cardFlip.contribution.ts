import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { LotterySelectParser } from './LotterySelectParser';
import { LotterySelectTaskWin } from './view/LotterySelectTaskWin';
import { LotterySelectView } from './view/LotterySelectView';

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.LOTTERY_SELECT, LotterySelectParser),
  tabs: (registry) => registry.regView(UiId.LOTTERY_SELECT, LotterySelectView),
  opens: (registry) => registry.regOpenView(UiId.LOTTERY_SELECT_TASK, LotterySelectTaskWin),
};
