import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PlayerModule } from '#model/player/PlayerModule';
import { rows } from '#tables/core/TableWriter';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { recordTips } from '#test/recordTips';
import { useTables } from '#test/useTables';
import { BoundaryModule } from '../realm/BoundaryModule';
import { trunkConditions } from './conditions';
import { TaskTrunkModule } from './TaskTrunkModule';

beforeEach(() =>
  useTables(
    rows(TaskTrunkConfigLO, [
      { id: 110, sort: 10 },
      { id: 112, sort: 12 },
    ]),
  ),
);
afterEach(() => vi.restoreAllMocks());

test.each<[state: string, level: number, trunk: { current?: number; done?: number }, target: string, toast?: string]>([
  ['between two tasks', 4, {}, '112', '任务未完成~'],
  ['grown, between two tasks', 5, {}, '112', '还需完成3个主线任务解锁'],
  ['at a later task', 4, { current: 112 }, '110'],
  ['at the task', 4, { current: 112 }, '112', '还需完成1个主线任务解锁'],
  ['before the reward of an earlier one', 4, { done: 110 }, '112', '还需完成3个主线任务解锁'],
  ['asked for an unknown task', 9, {}, '7', '完成7后解锁'],
])('%s', (_state, level, { current, done }, target, toast) => {
  const { ins } = TaskTrunkModule;
  vi.spyOn(PlayerModule.ins, 'level', 'get').mockReturnValue(level);
  vi.spyOn(ins, 'taskVo', 'get').mockReturnValue((current ? { moduleId: current } : null) as never);
  vi.spyOn(ins, 'getNotDrawFirstTask').mockReturnValue((done && TaskTrunkConfigLO.get(done)) || null);
  vi.spyOn(ins, 'lastFinishTaskInfo', 'get').mockReturnValue({ taskId: 110 } as never);
  BoundaryModule.ins.current = 2;
  const { toasts } = recordTips();
  expect(trunkConditions['TASK']?.checkCondition(target, true)).toBe(!toast);
  expect(toasts).toEqual(toast ? [toast] : []);
});
