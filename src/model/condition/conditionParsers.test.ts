import { beforeEach, expect, test, vi } from 'vitest';
import { type ActivityFacts, ActivityInsHelper } from '#framework/ActivityInsHelper';
import { App } from '#framework/App';
import { DateUtil } from '#framework/DateUtil';
import { ModuleMgr } from '#framework/ModuleMgr';
import { TimerMgr } from '#framework/TimerMgr';
import { rows } from '#tables/core/TableWriter';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { useTables } from '#test/useTables';
import * as models from '../lateModel';
import { IntegralModule } from '../wallet/IntegralModule';
import { conditionParserOf } from './conditionParsers';

const OPENED = 1_000_000;
let features: Record<string, object>;

beforeEach(() => {
  useTables(
    rows(HangBlocksSettingLO, [{ id: 305, level: 10, lvName: '3-5' }]),
    rows(TaskTrunkConfigLO, [
      { id: 110, sort: 10 },
      { id: 112, sort: 12 },
    ]),
  );
  features = {};
  vi.spyOn(models, 'lateModel').mockImplementation((name) => features[name] as never);
  vi.spyOn(ModuleMgr, 'find').mockImplementation((name) => features[name] as never);
  return () => vi.restoreAllMocks();
});

/** Whether the test passes, and what the player is told when it does not. */
function answer(type: string, content: string): string | true {
  const toast = vi.spyOn(App.tips, 'toast').mockReturnValue();
  toast.mockClear();
  const isPassed = conditionParserOf(type)?.checkCondition(content, true);
  return isPassed || String(toast.mock.lastCall?.[0]);
}

test('the third day of a server begins when two full days have passed', () => {
  features.SystemModule = { systemOpen: OPENED };
  const time = vi.spyOn(TimerMgr, 'time', 'get').mockReturnValue(OPENED + 2 * DateUtil.ONE_DAY - 1);
  expect(answer('OPEN_SERVER', '3')).toBe('开服时间需要大于3天');
  time.mockReturnValue(OPENED + 2 * DateUtil.ONE_DAY);
  expect(answer('OPEN_SERVER', '3')).toBe(true);
});

test('a stage is named by its level and compared by its id', () => {
  features.HangModule = { blocksId: 304 };
  expect([answer('HANG_LEVEL', '10'), answer('HANG_LEVEL', '11')]).toEqual(['主线关卡3-5后开启', '主线关卡后开启']);
  features.HangModule = { blocksId: 305 };
  expect(answer('HANG_LEVEL', '10')).toBe(true);
});

test('between two main-line tasks only a grown player is measured by the last one', () => {
  const last = { getNotDrawFirstTask: () => undefined, lastFinishTaskInfo: { taskId: 110 } };
  const cases: [level: number, trunk: object, target: string, expected: string | true][] = [
    [4, last, '112', '任务未完成~'],
    [5, last, '112', '还需完成3个主线任务解锁'],
    [4, { taskVo: { moduleId: 112 } }, '110', true],
    [4, { taskVo: { moduleId: 112 } }, '112', '还需完成1个主线任务解锁'],
    [4, { getNotDrawFirstTask: () => TaskTrunkConfigLO.get(110) }, '112', '还需完成3个主线任务解锁'],
    [9, last, '7', '完成7后解锁'],
  ];
  for (const [level, trunk, target, expected] of cases) {
    features = { PlayerModule: { level }, BoundaryModule: { current: 2 }, TaskTrunkModule: trunk };
    expect(answer('TASK', target)).toBe(expected);
  }
});

test.each<[type: string, content: string, (isMet: boolean) => Partial<ActivityFacts>]>([
  ['FIRST_CHARGE', '1', (isMet) => ({ isActivityOpen: () => true, isBuy: () => isMet })],
  ['ACTIVITY_DAY', '1,3', (isMet) => ({ getOpenDay: () => (isMet ? 3 : 2) })],
  ['FUND_SYS', '1', (isMet) => ({ hasBuy: isMet })],
])('%s %s asks its activity', (type, content, activity) => {
  const { ins } = ActivityInsHelper;
  const results = [false, true].map((isMet) => {
    ActivityInsHelper.ins = {
      getActivityVoById: () => ({ isOpen: () => true, getOpenDay: () => 1, ...activity(isMet) }),
    };
    return answer(type, content) === true;
  });
  ActivityInsHelper.ins = ins;
  expect(results).toEqual([false, true]);
});

test.each<[type: string, content: string, model: string, (isMet: boolean) => object]>([
  ['CHARGE_AMOUNT', '6', 'OrderModule', (isMet) => ({ money: () => (isMet ? 60 : 59) })],
  ['MONTH_CARD', 'NORMAL_CARD', 'MonthlyCardModule', (isMet) => ({ checkCard: () => !isMet })],
])('%s %s asks %s, and listens to it', (type, content, model, state) => {
  for (const isMet of [false, true]) {
    features[model] = state(isMet);
    expect(answer(type, content) === true).toBe(isMet);
  }
  expect(Object.values(conditionParserOf(type)?.getEventInfo() ?? {})).toContain(features[model]);
});

test('points of a season open what asks for as many or fewer', () => {
  vi.spyOn(IntegralModule.ins, 'getHistoryAmount').mockReturnValue(100);
  expect(['7,99', '7,100', '7,101'].map((content) => answer('INTEGRAL_SEASON', content) === true)).toEqual([
    true,
    true,
    false,
  ]);
});
