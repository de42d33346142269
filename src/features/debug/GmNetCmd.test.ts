import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { Timer } from '#framework/core/Timer';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { AutoRewardMgr } from '#model/reward/AutoRewardMgr';
import { GmModuleIdx } from '#net/protocol/GmModuleIdx';
import { GmNetCmd } from './GmNetCmd';

let sent: [number, unknown][] = [];
let answer: unknown;

beforeEach(() => {
  sent = [];
  App.net = {
    send: (_moduleId, command, args, callback) => {
      sent.push([command, { ...args }]);
      callback?.(answer);
    },
  };
});

afterEach(() => {
  ConditionMgr.skipCondition = false;
  vi.restoreAllMocks();
});

test('a negative amount is taken away, none sends nothing', () => {
  answer = { code: -1 };
  for (const amount of [0, -50, 3]) GmNetCmd.ins.reward('ITEM', 7, amount);
  expect(sent).toEqual([
    [GmModuleIdx.GM_COST, { costType: 'ITEM', code: 7, amount: 50, content: null }],
    [GmModuleIdx.GM_REWARD, { rewardType: 'ITEM', code: 7, amount: 3, content: null }],
  ]);
});

test('conditions are skipped once the server agrees, and asked for once', () => {
  const toast = vi.spyOn(App.tips, 'toast').mockReturnValue();
  for (answer of [{ code: -1 }, { code: 0 }, { code: 0 }]) GmNetCmd.ins.openCommandCheck();
  expect(sent).toHaveLength(2);
  expect(toast.mock.calls).toEqual([['跳过检验'], ['已经跳过检验了']]);
});

test('gains are summed up and forgotten at the first full hour after two', () => {
  let now = 0;
  vi.spyOn(hostSources, 'now').mockImplementation(() => now);
  const gm = GmNetCmd.ins;
  const reward = { _cls_: AutoRewardMgr.rewardType, type: 'EXP', code: 0, amount: 5, source: '12-7' };
  AutoRewardMgr.autoWrite(reward);
  AutoRewardMgr.autoWrite(reward);
  const hour = () => {
    now += 3_600_000;
    Timer.gSysTimer.step(3_600_000);
    return gm.recordType2Reason2Code2Amount;
  };
  hour();
  expect(hour()).toEqual({ EXP: { '12-7': { 0: 10 } } });
  expect(hour()).toEqual({});
});
