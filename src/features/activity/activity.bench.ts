import { FeatureEntries } from '#main/FeatureEntries';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { figure } from '#test/bench/figure';
import { useTables } from '#test/useTables';
import { ActivityModule } from './ActivityModule';
import { ActivityType } from './ActivityType';
import { BaseActivityParser } from './BaseActivityParser';

const NEVER = Number.MAX_SAFE_INTEGER;

figure('a change of the bag with 60 activities', { budget: 0.2 }, () => {
  const ids = Array.from({ length: 60 }, (_, index) => index + 1);
  useTables(
    rows(
      ActivityTypeConfigLO,
      ids.map((id) => ({ id, clientType: `FEAST_${id}`, activityType: 'LOTTERY' })),
    ),
  );
  FeatureEntries.add('bench', { parsers: (registry) => registry.reg(ActivityType.LOTTERY, BaseActivityParser) });
  ActivityModule.ins.onInit({
    activityInfos: ids.map((id) => ({ id, startTime: 0, rewardTime: NEVER, endTime: NEVER, content: {} })),
  });
  ActivityModule.ins.onEnterGame();
  return () => BagModule.ins.event(BagMsg.PACK_CHANGE);
});
