import { expect, test } from 'vitest';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { ChargeLotteryRewardConfigLO } from '#tables/chargeActivities/ChargeLotteryRewardConfigLO';
import { rows } from '#tables/core/TableWriter';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { useTables } from '#test/useTables';
import { ChargeLotteryParser } from './ChargeLotteryParser';

test('every threshold gives one draw, once', () => {
  const thresholds = [6000, 12_000].map((needMoney, id) => ({ id, activityId: 1, needMoney }));
  useTables(rows(ChargeLotteryRewardConfigLO, thresholds), rows(ActivityTypeConfigLO, []), rows(UiSettingLO, []));
  const parser = new ChargeLotteryParser();
  parser.init({ id: 1, startTime: 0, rewardTime: 0, endTime: 0, content: {} });

  const after = (fen: number) => {
    parser.updateActivityInfo(fen);
    return [parser.times, parser.getNextNeedMoney()];
  };
  expect([5050, 12_000, 12_000].map(after)).toEqual([
    [0, 10],
    [2, -1],
    [2, -1],
  ]);

  parser.updateActivityOperate({ additional: 7 });
  expect([parser.times, parser.lotterySet]).toEqual([1, [7]]);
});
