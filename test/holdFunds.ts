import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityType } from '#features/activity/ActivityType';
import { activityConditions } from '#features/activity/conditions';
import { FundParser } from '#features/fund/FundParser';
import type { FundContent } from '#features/fund/records';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { FeatureEntries } from '#main/FeatureEntries';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { FundBaseConfigLO } from '#tables/fund/FundBaseConfigLO';
import { FundRewardsConfigLO } from '#tables/fund/FundRewardsConfigLO';
import { FundTaskConfigLO } from '#tables/fund/FundTaskConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { upTo } from './upTo';
import { useTables } from './useTables';

interface Options {
  funds: number;
  levels: number;
  day: number;
  content(id: number): FundContent;
}

const NEVER = Number.MAX_SAFE_INTEGER;

/** Gives the client the funds 1, 2 … (UI ids "FUND_1" …) without a login. Level 203 is reached on day 3 of fund 2. */
export function holdFunds({ funds, levels, day, content }: Options): void {
  const ids = upTo(funds);
  const levelsOf = (id: number) => upTo(levels).map((n) => ({ id: id * 100 + n, baseId: id, content: `${id},${n}` }));
  useTables(
    rows(
      ActivityTypeConfigLO,
      ids.map((id) => ({ id, clientType: `FUND_${id}`, activityType: 'FUND_SYS' })),
    ),
    rows(
      UiSettingLO,
      ids.map((id) => ({ id: `FUND_${id}` })),
    ),
    rows(
      FundBaseConfigLO,
      ids.map((id) => ({ id, activityId: id, conditionType: 'ACTIVITY_DAY' })),
    ),
    rows(FundRewardsConfigLO, ids.flatMap(levelsOf)),
    rows(FundTaskConfigLO, []),
  );
  FeatureEntries.add('funds', { parsers: (registry) => registry.reg(ActivityType.FUND_SYS, FundParser) });
  ConditionMgr.register(activityConditions);
  ModuleMgr.ins.isInit = true;
  const startTime = TimerMgr.time - (day - 0.5) * DateUtil.ONE_DAY;
  ActivityModule.ins.onInit({
    activityInfos: ids.map((id) => ({ id, startTime, rewardTime: NEVER, endTime: NEVER, content: content(id) })),
  });
}
