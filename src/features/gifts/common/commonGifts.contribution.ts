import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import type { OpenRegistry } from '#main/opening/OpenUITable';
import { CommonGiftParser } from './CommonGiftParser';
import { NestGiftModule } from './NestGiftModule';
import { ActivityGroupWin } from './view/ActivityGroupWin';
import { NewServiceGiftView } from './view/NewServiceGiftView';
import { PeriodGiftWin } from './view/PeriodGiftWin';

function openGroups(registry: OpenRegistry): void {
  NestGiftModule.ins.init();
  for (const group of NestGiftModule.ins.getAllActivityGroup()) {
    if (group.uiid) registry.regOpenView(group.uiid, ActivityGroupWin, () => group.checkEnter(), group.uiid);
  }
}

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.COMMON_GIFT, CommonGiftParser),
  opens: (registry) => registry.regOpenView(UiId.PERIOD_GIFT, PeriodGiftWin),
  loops: [{ order: 5, run: openGroups }],
  tabs: (registry) => registry.regView(UiId.LIMIT_GIFT, NewServiceGiftView),
};
