import { expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { AppInfo } from '#framework/device/AppInfo';
import type { BattleRecord } from '../../sim/data/BattleRecords';
import { BattleRoomTimer } from './BattleRoomTimer';
import { ReportTimeline } from './ReportTimeline';

const caller = {};

function running(speed = 1): BattleRoomTimer {
  const timer = new BattleRoomTimer();
  timer.setSpeed(speed);
  timer.reset();
  return timer;
}

function steps(count: number): void {
  for (let i = 0; i < count; i++) App.timer.step(20);
}

test.each([
  ['frameOnce', 3, 2],
  ['once', 1000, 25],
  ['frameLoop', 1, 1],
] as const)('at double speed %s(%i) first runs with step %i', (kind, delay, step) => {
  const method = vi.fn();
  running(2)[kind](delay, caller, method);
  steps(step - 1);
  expect(method).not.toHaveBeenCalled();
  steps(1);
  expect(method).toHaveBeenCalledOnce();
});

test('a repeated request restarts a loop, but adds a second delay', () => {
  const timer = running();
  const [looped, delayed] = [vi.fn(), vi.fn()];
  for (let i = 0; i < 2; i++) {
    timer.loop(100, caller, looped);
    timer.once(100, caller, delayed);
    steps(4);
  }
  expect(looped).not.toHaveBeenCalled();
  steps(1);
  expect([looped.mock.calls.length, delayed.mock.calls.length, timer.size]).toEqual([1, 2, 1]);
});

test('no time passes while the app is hidden, and its return doesn’t end a pause', () => {
  App.appInfo = new AppInfo();
  const timer = running();
  const start = timer.currTimer;
  App.appInfo.appOnHide();
  steps(5);
  timer.pause();
  App.appInfo.appOnShow();
  steps(5);
  timer.resume();
  steps(1);
  expect(timer.currTimer - start).toBe(20);
});

test('the timeline plays records at their time, and drops those of the last battle', () => {
  const timer = running();
  const played: number[] = [];
  const actions = { playAction: ({ time }: BattleRecord) => played.push(time) };
  const at = (time: number, realtime = 0): BattleRecord => ({ type: 'DEATH', owner: null, time, realtime });
  const timeline = new ReportTimeline();
  timeline.init(timer, actions);
  timeline.play([at(0), at(0), at(900, 40), at(60)]);
  steps(1);
  expect(played).toEqual([0, 0]);
  steps(2);
  timeline.init(timer, actions);
  timeline.play([at(1)]);
  steps(5);
  expect(played).toEqual([0, 0, 900, 1]);
});
