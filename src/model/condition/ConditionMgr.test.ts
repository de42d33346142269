import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { Timer } from '#framework/core/Timer';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { useTables } from '#test/useTables';
import { PlayerModule } from '../player/PlayerModule';
import { IntegralModule } from '../wallet/IntegralModule';
import { ConditionMgr } from './ConditionMgr';
import { conditionParser } from './ConditionParser';

const LEVEL_30 = { type: 'LEVEL', content: '30' };
const POINTS = { type: 'INTEGRAL_COUNT', content: '5,100' };

beforeEach(() => {
  useTables(
    rows(ConditionSettingLO, [
      { id: 'all', conditions: [LEVEL_30, { type: 'CLIENT', content: 'seen' }] },
      { id: 'any', or: true, conditions: [LEVEL_30, POINTS] },
      { id: 'points', conditions: [POINTS] },
      { id: 'pop', pop: '尚未开放', conditions: [LEVEL_30] },
      { id: 'level', conditions: [LEVEL_30] },
      { id: 'task', conditions: [{ type: 'TASK', content: '9' }] },
    ]),
    rows(UiSettingLO, [
      { id: 'A', conditionID: 'level' },
      { id: 'B', conditionID: 'level' },
    ]),
  );
  ConditionMgr.reset();
  ModuleMgr.ins.isInit = true;
  PlayerModule.ins.vo.level = 29;
  IntegralModule.ins.onInit({ integerInfo: { 5: 100 } });
});

test('a condition that was met stays so, except for points, which can be spent', () => {
  expect(['all', 'any', 'points', 'level', 'unknown', ''].map((id) => ConditionMgr.checkCondition(id))).toEqual([
    false,
    true,
    true,
    false,
    true,
    true,
  ]);
  PlayerModule.ins.vo.level = 30;
  expect(ConditionMgr.checkCondition('level')).toBe(true);
  PlayerModule.ins.vo.level = 1;
  IntegralModule.ins.changeAmount(5, -1);
  expect([ConditionMgr.checkCondition('level'), ConditionMgr.checkCondition('points')]).toEqual([true, false]);
});

test('no condition is met before the login data has come', () => {
  ModuleMgr.ins.isInit = false;
  expect(ConditionMgr.checkCondition('')).toBe(false);
});

test('a failed test tells the player one reason only', () => {
  const toast = vi.spyOn(App.tips, 'toast').mockReturnValue();
  ConditionMgr.checkCondition('pop', true);
  ConditionMgr.checkCondition('level', true);
  ConditionMgr.checkCondition('level');
  expect(toast.mock.calls).toEqual([['尚未开放'], ['主角等级30后开放']]);
  expect(ConditionMgr.conditionDesc('any')).toBe('主角等级30后开放或积分达到5,100后可领取');
});

test('a description that counts what is left is not cached', () => {
  let left = 2;
  ConditionMgr.register({ TASK: conditionParser({ passes: () => false, desc: () => `还需${left}个` }) });
  const before = ConditionMgr.conditionDesc('task');
  left--;
  expect([before, ConditionMgr.conditionDesc('task')]).toEqual(['还需2个', '还需1个']);
});

test('two functions that wait for one event are both announced, once', () => {
  const opened: string[] = [];
  const listener = new Listener();
  for (const uiId of ['A', 'B']) {
    ConditionMgr.regViewFunByConId(UiSettingLO.get(uiId)?.conditionID, listener, () => opened.push(uiId));
  }
  PlayerModule.ins.updateLevelAndExp(31, 0);
  Timer.gSysTimer.step(16);
  PlayerModule.ins.updateLevelAndExp(32, 0);
  Timer.gSysTimer.step(16);
  expect(opened.sort()).toEqual(['A', 'B']);
});
