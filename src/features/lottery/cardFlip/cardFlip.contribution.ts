import { ActivityType } from '#features/activity/ActivityType';
import { ActivityTaskWin } from '#features/activity/tasks/view/ActivityTaskWin';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { RedPointTreeReg } from '#main/opening/RedPointTreeReg';
import { LotterySelectParser } from './LotterySelectParser';
import { LotterySelectView } from './view/LotterySelectView';

/** The tasks have no tab: their button stands on that of the cards. */
export function register(): void {
  RedPointTreeReg.ins.insertRegistRedPoint(UiId.LOTTERY_SELECT, UiId.LOTTERY_SELECT_TASK);
}

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.LOTTERY_SELECT, LotterySelectParser),
  tabs: (registry) => registry.regView(UiId.LOTTERY_SELECT, LotterySelectView),
  opens: (registry) =>
    registry.regOpenView(UiId.LOTTERY_SELECT_TASK, ActivityTaskWin, undefined, UiId.LOTTERY_SELECT_TASK),
};
