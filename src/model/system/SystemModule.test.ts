import { afterEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { pushTable } from '#framework/decorators';
import { AppInfo } from '#framework/device/AppInfo';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import type { NetSender } from '#framework/requests/NetSender';
import { TimerMgr } from '#framework/time/TimerMgr';
import { SystemModuleIdx } from '#net/protocol/SystemModuleIdx';
import { SystemModule } from './SystemModule';
import { SystemMsg } from './SystemMsg';

const NOON = new Date('2026-03-04T12:00').getTime();

const push = (command: number, time: number) => pushTable.get(SystemModuleIdx.MODULE)?.get(command)?.(time);

afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test('without an opening time the server counts as opened now, and its clock is asked at one steady interval', () => {
  vi.useFakeTimers();
  const send = vi.fn((...args: unknown[]) => (args[3] as (time: number) => void)(NOON + 5000));
  App.net = { send } as unknown as NetSender;
  SystemModule.ins.onInit({ systemTime: NOON, systemOpen: 0 });
  SystemModule.ins.onInit({ systemTime: NOON + 2000, systemOpen: 0 });
  expect(SystemModule.ins.systemOpen).toBe(NOON + 2000);
  vi.advanceTimersByTime(15000);
  expect(send).toHaveBeenCalledOnce();
  expect(TimerMgr.time).toBe(NOON + 5000);
});

test('the clock is asked when the game is shown again, and a slow answer doesn’t set it back', () => {
  let now = 0;
  hostSources.steady = () => now;
  const send = vi.fn();
  App.net = { send };
  App.appInfo = new AppInfo();
  SystemModule.ins.onInit({ systemTime: NOON });
  const answerAfter = (ms: number, time: number) => {
    App.appInfo.appOnShow();
    now += ms;
    send.mock.lastCall?.[3](time);
    return TimerMgr.time - NOON;
  };
  expect(answerAfter(8000, NOON + 3000)).toBe(8000);
  expect(answerAfter(2000, NOON + 8010)).toBe(10_000);
  // The steady clock stood still for an hour, while the device slept.
  expect(answerAfter(100, NOON + 3_608_050)).toBe(3_608_100);
  expect(answerAfter(100, NOON + 12_000)).toBe(12_100);
  // Here the request took long, not the answer.
  expect(answerAfter(2000, NOON + 14_060)).toBe(14_110);
});

test('when the server announces a time of day, the client’s clock has reached it, too', () => {
  let now = 0;
  hostSources.steady = () => now;
  const send = vi.fn();
  App.net = { send };
  const WAY_MS = 100;
  now = WAY_MS;
  SystemModule.ins.onInit({ systemTime: NOON });
  SystemModule.ins.onEnterGame();
  now += 2 * WAY_MS;
  send.mock.lastCall?.[3](NOON + 2 * WAY_MS);
  // Models of other tests may still be registered.
  for (const reset of ['onZeroHour', 'onInfoReset'] as const) vi.spyOn(ModuleMgr.ins, reset).mockReturnValue();
  for (const [command, sentAt] of [
    [SystemModuleIdx.PUSH_FIVE_HOUR, 5000],
    [SystemModuleIdx.PUSH_ZERO_HOUR, 9000],
  ] as const) {
    now = sentAt + WAY_MS;
    push(command, NOON + sentAt);
    expect(TimerMgr.time).toBeGreaterThan(NOON + sentAt + 1);
  }
  // The push is 3 seconds old. Only the answer to a request shows whether the clock is right.
  now = 15_000;
  push(SystemModuleIdx.PUSH_SYSTEM_TIME, NOON + 12_000);
  expect(TimerMgr.time).toBe(NOON + 15_000);
  now += WAY_MS;
  send.mock.lastCall?.[3](NOON + 12_100);
  expect(TimerMgr.time).toBe(NOON + 12_200);
});

test('views are told of a midnight that passed without a line after the reconnection', () => {
  App.net = { send: vi.fn() };
  const heard = vi.fn();
  SystemModule.ins.on(SystemMsg.ZERO_EVENT, null, heard);
  const logins = ['2026-03-04T22:00', '2026-03-04T23:59', '2026-03-05T00:01'].map((time) => {
    SystemModule.ins.onInit({ systemTime: new Date(time).getTime() });
    App.timer.step(16);
    return heard.mock.calls.length;
  });
  expect(logins).toEqual([0, 0, 1]);
});

test('the push at midnight sets the clock just past it, resets every model and tells the views once', () => {
  vi.spyOn(hostSources, 'now').mockReturnValue(0);
  const onZeroHour = vi.spyOn(ModuleMgr.ins, 'onZeroHour').mockImplementation(() => {
    expect(TimerMgr.time).toBe(NOON + 1);
  });
  const heard = vi.fn();
  SystemModule.ins.on(SystemMsg.ZERO_EVENT, null, heard);
  push(SystemModuleIdx.PUSH_ZERO_HOUR, NOON);
  push(SystemModuleIdx.PUSH_ZERO_HOUR, NOON);
  expect([onZeroHour.mock.calls.length, heard.mock.calls.length]).toEqual([2, 0]);
  App.timer.step(16);
  expect(heard).toHaveBeenCalledOnce();
});
