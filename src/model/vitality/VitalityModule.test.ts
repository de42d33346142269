import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { Timer } from '#framework/core/Timer';
import { TimerMgr } from '#framework/time/TimerMgr';
import { rows } from '#tables/core/TableWriter';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';
import { useTables } from '#test/useTables';
import { PrivilegeMgr } from '../privilege/PrivilegeMgr';
import { VitalityModule } from './VitalityModule';

const NOW = 1_000_000;
const record = (id: number, value: number) => ({
  id,
  value,
  preRecoverDate: NOW - 125_000,
  dailyRecoverTimes: 0,
  dailyBuyTimes: 2,
});

beforeEach(() => {
  vi.spyOn(TimerMgr, 'time', 'get').mockReturnValue(NOW);
  useTables(
    rows(VitalitySettingLO, [
      { id: 1, limit: 10, recoveryInterval: 60, dailyBuyLimit: 2 },
      { id: 2, limit: 10, recoveryInterval: 0 },
      { id: 3, limit: 8, recoveryInterval: 60 },
    ]),
    rows(
      PrivilegedSettingLO,
      [1, 2].map((id) => ({
        id,
        type: 'VITALITY_LIMIT',
        effects: [{ type: 'VITALITY_LIMIT', target: String(id), value: id * 5 }],
      })),
    ),
  );
  return () => vi.restoreAllMocks();
});

test('points come back with time, and a new day gives the purchases back', () => {
  const { ins } = VitalityModule;
  ins.onInit({ vitalityInfos: [record(1, 7), record(2, 12), record(3, 7), record(9, 1)] });
  const kind = ins.GetVitality(1);
  expect([kind?.Value, kind?.coolTime, kind?.maxCoolTimer, kind?.remainBuyTimes]).toEqual([9, 55_000, 55_000, 0]);
  expect([2, 3].map((id) => ins.GetValue(id))).toEqual([12, 8]);
  expect([ins.GetVitality(2)?.coolTime, ins.GetVitality(9)]).toEqual([-1, undefined]);
  const send = vi.fn();
  App.net = { send };
  ins.onZeroHour();
  // Only the kinds that don't come back with time are asked of the server.
  expect([kind?.remainBuyTimes, send.mock.calls.map(([, , args]) => args)]).toEqual([2, [{ id: [2] }]]);
});

test('a privilege raises only the limit of its own kind, and views are told of that', () => {
  VitalityModule.ins.onInit({ vitalityInfos: { 1: record(1, 7), 2: record(2, 1) } });
  VitalityModule.ins.onEnterGame();
  const heard = vi.fn();
  VitalityModule.ins.on(VitalityModule.VITALITY_CHANGE, null, heard);
  PrivilegeMgr.update({
    getPrivileges: () => [
      { id: 1, endTime: -1 },
      { id: 2, endTime: -1 },
    ],
  });
  expect([1, 2].map((id) => VitalityModule.ins.GetVitality(id)?.limit)).toEqual([15, 20]);
  for (let i = 0; i < 2; i++) Timer.gSysTimer.step(16);
  expect(heard).toHaveBeenCalled();
});

test('a kind that has never recovered keeps its points', () => {
  const { preRecoverDate: _, ...fresh } = record(2, 7);
  VitalityModule.ins.onInit({ vitalityInfos: [fresh as ReturnType<typeof record>] });
  expect(VitalityModule.ins.GetValue(2)).toBe(7);
});
