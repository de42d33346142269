import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DAY_MS } from '#framework/core/durations';
import { Timer } from '#framework/core/Timer';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { SdkFacade } from '#login/channel/SdkFacade';
import { FeatureEntries } from '#main/FeatureEntries';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { isLit } from '#test/isLit';
import { useTables } from '#test/useTables';
import { ActivityModule } from './ActivityModule';
import { ActivityNetCmd } from './ActivityNetCmd';
import { ActivityState } from './ActivityState';
import { ActivityType } from './ActivityType';
import { BaseActivityParser } from './BaseActivityParser';

class LitParser extends BaseActivityParser {
  override upDateRed(): boolean {
    return this.setRed(this.isOpen());
  }
}

const record = (id: number, endTime = 9 * DAY_MS) => ({
  id,
  startTime: DAY_MS,
  rewardTime: 8 * DAY_MS,
  endTime,
  content: {},
});
const setTime = (now: number) => vi.spyOn(TimerMgr, 'time', 'get').mockReturnValue(now);

beforeEach(() => {
  const configs = [1, 2].map((id) => ({ id, clientType: 'FEAST', activityType: 'LOTTERY' }));
  useTables(rows(ActivityTypeConfigLO, configs), rows(UiSettingLO, [{ id: 'FEAST' }]));
  FeatureEntries.add('test', { parsers: (registry) => registry.reg(ActivityType.LOTTERY, LitParser) });
  ModuleMgr.ins.isInit = true;
  setTime(2 * DAY_MS);
});

afterEach(() => {
  vi.restoreAllMocks();
});

test.each([
  [DAY_MS - 1, ActivityState.NOT_START, -1],
  [DAY_MS + 1, ActivityState.START, 1],
  [2 * DAY_MS, ActivityState.START, 1],
  [8 * DAY_MS, ActivityState.REWARD, 7],
  [9 * DAY_MS, ActivityState.STOP, -1],
])('at %d an activity is in %s, on day %d', (now, state, day) => {
  setTime(now);
  ActivityModule.ins.updateActivityInfo(record(1));
  const parser = ActivityModule.ins.getActivityVoById('1');
  expect([parser?.state, parser?.getOpenDay()]).toEqual([state, day]);
});

test('an activity whose record comes before its time begins by the clock', () => {
  setTime(DAY_MS - 1);
  ActivityModule.ins.updateActivityInfo(record(1));
  setTime(DAY_MS);
  for (let i = 0; i < 3; i++) Timer.gSysTimer.step(16);
  expect(ActivityModule.ins.checkActivityOpen('FEAST')).toBe(true);
});

test.each([1, 2])('when activity %d of two behind one entry goes, the other keeps entry and dot', (id) => {
  const { ins } = ActivityModule;
  // An empty record takes no other with it.
  ins.onInit({ activityInfos: [record(1), null as never, record(2)] });
  const gone = ins.getActivityVoById(id);
  ins.removeActivity(gone);
  expect(ins.getActivityByUiId('FEAST')?.activityId).toBe(3 - id);
  expect([isLit('FEAST'), gone?.isOpen()]).toEqual([true, false]);
});

test('new login data drops what it does not name, and takes nothing unknown or ended', () => {
  const { ins } = ActivityModule;
  ins.onInit({ activityInfos: [record(1)] });
  ins.onInit({ activityInfos: { 2: record(2, DAY_MS), 3: record(3) } });
  expect([ins.parsers, isLit('FEAST')]).toEqual([[], false]);
});

test('what was paid for is shown, also when its activity ended meanwhile', () => {
  const show = vi.spyOn(RewardModel.ins, 'writeIn').mockImplementation(() => {});
  const rewardResult = [{ type: 'ITEM', code: 1, amount: 2 }];
  ActivityNetCmd.ins.pushPushActivityCharge({ activityId: 1, rewardResult });
  expect(show).toHaveBeenCalledExactlyOnceWith(rewardResult, RewardWriteMode.TIPS);
});

test('a build under review takes no activity, and asks for none', () => {
  vi.spyOn(SdkFacade, 'checkFlag').mockImplementation((flag) => flag === 'SH_ON');
  const fetch = vi.spyOn(ActivityNetCmd.ins, 'getActivity');
  ActivityModule.ins.onInit({ activityInfos: [record(1)] });
  ActivityNetCmd.ins.pushGlobalActivityStateChange({ activityId: 1, state: 'START' });
  expect([ActivityModule.ins.parsers, fetch.mock.calls]).toEqual([[], []]);
});
