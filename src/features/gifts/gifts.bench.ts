import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityType } from '#features/activity/ActivityType';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { FeatureEntries } from '#main/FeatureEntries';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { CommonGiftConfigLO } from '#tables/gifts/CommonGiftConfigLO';
import { NestGiftListConfigLO } from '#tables/gifts/NestGiftListConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { figure } from '#test/bench/figure';
import { useTables } from '#test/useTables';
import { CommonGiftParser } from './common/CommonGiftParser';
import { NestGiftModule } from './common/NestGiftModule';

const NEVER = Number.MAX_SAFE_INTEGER;

const below = (parent: number, length: number) => Array.from({ length }, (_, index) => parent * 100 + index + 1);

figure('the red points of 10 groups of 8 activities of 10 gifts', { budget: 1 }, () => {
  const groups = below(0, 10).map((id) => ({ id, uiid: `GROUP_${id}`, activityIds: below(id, 8) }));
  const ids = groups.flatMap(({ activityIds }) => activityIds);
  const gifts = ids.flatMap((activityId) =>
    below(activityId, 10).map((id) => ({ id, activityId, chargeId: 1, buyLimit: 1 })),
  );
  const activities = ids.map((id) => ({ id, clientType: 'NEST_GIFT', activityType: 'COMMON_GIFT' }));
  const settings = groups.map(({ uiid }) => ({ id: uiid }));
  useTables(
    rows(NestGiftListConfigLO, groups),
    rows(UiSettingLO, settings),
    rows(ActivityTypeConfigLO, activities),
    rows(CommonGiftConfigLO, gifts),
  );
  ModuleMgr.ins.isInit = true;
  FeatureEntries.add('bench', { parsers: (registry) => registry.reg(ActivityType.COMMON_GIFT, CommonGiftParser) });
  ActivityModule.ins.onInit({
    activityInfos: ids.map((id) => ({ id, startTime: 0, rewardTime: NEVER, endTime: NEVER, content: {} })),
  });
  NestGiftModule.ins.init();
  if (!NestGiftModule.ins.getActivityGroupByUIID('GROUP_1')?.checkEnter()) throw new Error('No gift is on sale');
  return () => NestGiftModule.ins.checkRedPoint();
});
