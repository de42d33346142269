import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import type { FeatureEntry } from '#main/FeatureEntry';
import { LimitGiftParser } from './LimitGiftParser';
import { LimitPackageParser } from './LimitPackageParser';
import { oneTimeMall } from './oneTimeMall';
import { LimitPackageGiftView } from './view/LimitPackageGiftView';
import { OneTimeMallWin } from './view/OneTimeMallWin';
import { OneTimeOnlyMallAchWin } from './view/OneTimeOnlyMallAchWin';
import { OneTimeOnlyMallPopWin } from './view/OneTimeOnlyMallPopWin';

export function register(): void {
  EnterGameSteps.greet('ONE_TIME_ONLY_MALL', () => {
    if (oneTimeMall()?.isOpen()) OneTimeOnlyMallPopWin.openUI();
  });
}

export const entry: FeatureEntry = {
  parsers(registry) {
    registry.reg(ActivityType.LIMIT_GIFT, LimitGiftParser);
    registry.reg(ActivityType.LIMIT_PACKAGE, LimitPackageParser);
  },
  opens(registry) {
    registry.regOpenView(UiId.ONE_TIME_ONLY_MALL, OneTimeMallWin);
    registry.regOpenView(UiId.CHARGE_ACH, OneTimeOnlyMallAchWin);
  },
  tabs: (registry) => registry.regView(UiId.SUMMER_GIFT, LimitPackageGiftView),
};
