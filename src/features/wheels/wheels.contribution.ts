import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { LuckyWheelBaseConfigLO } from '#tables/smallEvents/LuckyWheelBaseConfigLO';
import { LuckLotteryParser } from './LuckLotteryParser';
import { LuckyWheelParser } from './LuckyWheelParser';
import { LuckyWheelWin } from './view/LuckyWheelWin';
import { SuperWheelWin } from './view/SuperWheelWin';

export const entry: FeatureEntry = {
  parsers(registry) {
    registry.reg(ActivityType.LUCK_LOTTERY, LuckLotteryParser);
    registry.reg(ActivityType.LUCKY_WHEEL, LuckyWheelParser);
  },
  opens: (registry) => registry.regOpenView(UiId.SUPER_WHEEL, SuperWheelWin),
  loops: [
    {
      order: 7,
      run(registry) {
        for (const { id } of LuckyWheelBaseConfigLO.getAll()) {
          const uiId = ActivityTypeConfigLO.get(id)?.clientType;
          if (uiId) registry.regOpenView(uiId, LuckyWheelWin, undefined, uiId);
        }
      },
    },
  ],
};
