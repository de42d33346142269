import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { UIHooks } from '#ui/UIHooks';
import { MartialArtsLotteryBackGuide, MartialArtsLotteryGuide } from './guides';
import { hubUiIds, LotteryEnterScene } from './hub/LotteryEnterScene';
import { LotteryActivityParser } from './LotteryActivityParser';
import './LotteryModule';
import { LotteryNetCmd } from './LotteryNetCmd';
import './result/MartialArtsGetJueXueScene';
import { isInSuspense } from './view/Suspense';

export function register(): void {
  UIHooks.suspenses.add(() => LotteryNetCmd.ins.isLottery).add(isInSuspense);
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.LOTTERY, LotteryEnterScene);
    for (const tab of [UiId.MARTIAL_ARTS_LOTTERY_ENTER, UiId.ZHAOSHI_MODULE_LOTTERY]) {
      registry.regOpenView(tab, LotteryEnterScene, undefined, tab);
    }
  },
  loops: [
    {
      order: 8,
      run(registry) {
        for (const tab of hubUiIds()) registry.regOpenView(tab, LotteryEnterScene, undefined, tab);
      },
    },
  ],
  parsers: (registry) => registry.reg(ActivityType.LOTTERY, LotteryActivityParser),
  guides(registry) {
    registry.reg({ MartialArtsLotteryGuide });
    registry.regMainOnly({ MartialArtsLotteryBackGuide });
  },
};
