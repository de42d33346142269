import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { MainPlace } from '#main/scene/MainPlace';
import { ThousandLotteryParser } from './ThousandLotteryParser';
import { MainThousandLotteryBtn } from './view/MainThousandLotteryBtn';
import { ThosandLotteryBtn } from './view/ThosandLotteryBtn';
import { ThousandLotteryWin } from './view/ThousandLotteryWin';

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.THOUSAND_LOTTERY, ThousandLotteryParser),
  opens: (registry) =>
    registry.regOpenView(UiId.THOUSAND_LOTTERY, ThousandLotteryWin, () => !!ThousandLotteryParser.entered()),
  buttons: (registry) => registry.regComponent(UiId.THOUSAND_LOTTERY, ThosandLotteryBtn),
  widgets: (widgets) => widgets.add(MainThousandLotteryBtn, MainPlace.thousandLottery),
};
